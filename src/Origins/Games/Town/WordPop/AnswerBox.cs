namespace Corvanta.Games.Town.WordPop;

/// <summary>One of the three answers on a board.</summary>
sealed class AnswerBox(Item word, bool isWritten, Key key) : HoldButton(Boards.Answer, key), IChoice
{
    public Item Means => word;

    protected override void OnCreated()
    {
        base.OnCreated();
        Boards.Show(Object, word, isWritten, Boards.RoomOnAnswer);
    }
}
