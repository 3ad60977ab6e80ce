namespace Corvanta.Games.Town.WordPop;

/// <summary>One of the three answers on a board.</summary>
sealed class AnswerBox(Item word, bool isWritten, Key key) : HoldButton(Boards.Answer, key), IChoice
{
    readonly SpriteRenderer veil = new(Boards.Veil) { Order = 6 };

    public Item Means => word;

    /// <summary>None, if it shows a picture.</summary>
    public TextRenderer? Letters { get; private set; }

    /// <summary>It waits for the word above to be held.</summary>
    public bool IsAsleep
    {
        set => veil.Enabled = value;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Letters = Boards.Show(Object, word, isWritten, Boards.RoomOnAnswer) as TextRenderer;
        Object.Put("Veil", veil);
    }
}
