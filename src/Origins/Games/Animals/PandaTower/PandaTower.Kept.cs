namespace Corvanta.Games.Animals.PandaTowerGame;

// Whoever is called away finds its tower half built.
public sealed partial class PandaTower
{
    // In the saved game: the grade, and block by block what stands where.
    const int KeptTower = 5;
    const char Next = '|';
    const char At = '@';

    void KeepTower(IEnumerable<Block> blocks)
    {
        var steps = blocks.SelectMany(block => block.Steps).OrderBy(step => step.Row);
        var texts = steps.Select(step => $"{step.Kind}{At}{step.Column}{At}{step.Row}");
        SavedGame.SetString(string.Join(Next, texts.Prepend($"{grade}")), KeptTower);
    }

    void TakeUpTower()
    {
        var kept = SavedGame.getString(KeptTower).Split(Next);
        if (kept[0] != $"{grade}")
            return;
        foreach (var step in kept.Skip(1).Select(text => text.Split(At)))
            if (
                step is [var name, var column, var row]
                && shelf.Values.Select(slot => slot.First).FirstOrDefault(first => $"{first?.Own}" == name) is { } block
                && (int.TryParse(column, out var x), int.TryParse(row, out var y)) == (true, true)
                && pile.IsFree(new(block.Own, x, y))
            )
                block.Stand(new(block.Own, x, y));
    }
}
