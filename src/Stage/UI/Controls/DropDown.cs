namespace Corvanta.Stage;

/// <summary>One of some answers, chosen from a list that unfolds over everything else.</summary>
/// <param name="dressRow">
/// Puts the pictures of one answer, given by its index, on an object with a panel, and answers what is to be shown only
/// while that row is pointed at.
/// </param>
public sealed class DropDown(IReadOnlyList<string> options, Func<StageObject, int, StageObject> dressRow) : Pressable
{
    int chosen;
    OptionList? list;

    public event Action<int>? Changed;

    /// <summary>Setting others closes the list and raises nothing.</summary>
    public IReadOnlyList<string> Options
    {
        get;
        set
        {
            field = value;
            Close();
            SetQuietly(chosen);
        }
    } = options;

    /// <summary>-1 while nothing is chosen. Setting another raises <see cref="Changed"/>.</summary>
    public int Index
    {
        get => chosen;
        set
        {
            var before = chosen;
            SetQuietly(value);
            if (chosen != before)
                Guard.Raise(Changed, chosen, this);
        }
    }

    /// <summary>Shown while nothing is chosen.</summary>
    public string Placeholder { get; init; } = "";

    /// <summary>Where it writes what is chosen.</summary>
    public TextRenderer? Caption
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    public float RowHeight { get; init; } = 80;

    public bool IsOpen => list != null;

    internal Func<StageObject, int, StageObject> DressRow => dressRow;

    /// <summary>Without <see cref="Changed"/>.</summary>
    public void SetQuietly(int index)
    {
        chosen = Math.Clamp(index, -1, Options.Count - 1);
        Show();
    }

    public void Open() => Act();

    public void Close()
    {
        list?.Object.Destroy();
        list = null;
        Show();
    }

    internal void Choose(int index)
    {
        Close();
        Used.Run(this);
        Index = index;
    }

    internal override void Hear(InputEvent news)
    {
        switch (news)
        {
            case KeyDown { Key: Key.Up or Key.Down or Key.Home or Key.End } down when Options.Count > 0:
                Focus();
                Step(down.Key);
                break;
            case KeyDown { Key: Key.Enter or Key.Space, IsRepeat: false } when list != null:
                Choose(list.Pointed);
                break;
            case KeyDown { Key: Key.Escape } when list != null:
                // Or the screen around it would close too.
                Input.Desk.Keyboard.Pressed.Remove(Key.Escape);
                Close();
                break;
            default:
                base.Hear(news);
                break;
        }
    }

    private protected override void Act()
    {
        if (list != null || Options.Count == 0)
            return;
        list = OptionList.Unfold(this);
        Show();
    }

    private protected override void OnFocusChanged()
    {
        base.OnFocusChanged();
        Close();
    }

    private protected override void Show()
    {
        Caption?.Text = chosen >= 0 && chosen < Options.Count ? Options[chosen] : Placeholder;
        base.Show();
    }

    void Step(Key key)
    {
        var from = list?.Pointed ?? chosen;
        var to = key switch
        {
            Key.Up => Math.Max(0, from - 1),
            Key.Down => Math.Min(Options.Count - 1, from + 1),
            Key.Home => 0,
            _ => Options.Count - 1,
        };
        if (list != null)
            list.ScrollTo(to);
        else if (to != chosen)
            Choose(to);
    }
}
