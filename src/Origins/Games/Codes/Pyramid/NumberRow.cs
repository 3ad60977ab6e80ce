namespace Corvanta.Games.Codes.Pyramid;

/// <summary>Numbers that follow each other, some of which are still to be carved.</summary>
sealed record NumberRow(int Number, IReadOnlyList<BlockData> Blocks)
    : LevelQuestion(
        $"Question_{Number}",
        Number,
        new Item(string.Join(' ', Blocks.Select(block => block.Item.Text)), null, null, null),
        [.. Blocks.Select(block => block.Item)],
        []
    );

/// <summary>A number, and what of it the child carves: nothing, a digit or all.</summary>
sealed record BlockData(Item Item, int TextToWriteIndex, string TextToWrite)
{
    public bool IsMissing => TextToWrite != "";

    /// <summary>What is there already.</summary>
    public string Rest => Item.Text.Remove(TextToWriteIndex, TextToWrite.Length);

    /// <summary>With a gap where the child will write.</summary>
    public string WithGap =>
        Item
            .Text.Remove(TextToWriteIndex, TextToWrite.Length)
            .Insert(TextToWriteIndex, string.Join(' ', TextToWrite.Select(_ => '_')));
}
