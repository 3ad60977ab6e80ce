using System.Text;
using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>
/// A child's hands on a picture, whatever that is made of. Each finger has a stroke of its own; as soon as the last one is
/// lifted the picture is kept, and step by step it can be led back to how it was before.
/// </summary>
public abstract class Technique(Course course, int activity) : Component, IPressed, IDragged
{
    // In front of all that belongs to the picture.
    const int EraserOrder = 8;

    bool isForgotten;
    bool isRemembered;
    bool isShared;
    StageObject? rubber;
    Touch? beside;

    /// <summary>A finger has done something.</summary>
    public event Action? Touched;

    /// <summary>It came down beside what can be painted.</summary>
    public event Action? Missed;

    /// <summary>There was nothing to erase, and the tool from before is back in hand.</summary>
    public event Action? NothingErased;

    /// <summary>A tool or a colour was used for the first time.</summary>
    public event Action<Tool>? Discovered;

    public Course Course => course;
    public int Activity => activity;
    public required PaintLayer Page { get; init; }
    public required SFXHolder Sounds { get; init; }
    public required IReadOnlyList<Tool> Tools { get; init; }

    /// <summary>In the child's hand from the beginning.</summary>
    public required Tool FirstTool { get; init; }

    /// <summary>In the child's hand.</summary>
    public Tool Tool { get; private set; } = null!;

    /// <summary>What was in hand before the eraser.</summary>
    Tool Usual { get; set; } = null!;

    /// <summary>The colour in hand.</summary>
    public Tool Pot { get; private set; } = null!;

    public HashSet<Tool> ridavUsedList { get; } = [];
    public HashSet<Tool> colorUsedList { get; } = [];

    /// <summary>Touches that have left something.</summary>
    public int TapCount { get; protected set; }

    /// <summary>What it is painted with has been chosen by the child.</summary>
    public bool ColorOrRidavChanged { get; private set; }

    /// <summary>No touch reaches the picture: it is being shown something, or signed. Whoever paints on it has done so.</summary>
    public bool IsClosed
    {
        get;
        set
        {
            field = value;
            if (!value || !Hands.AreBusy)
                return;
            TakeBackHand();
            Hands.LetGo();
            SaveData();
        }
    } = true;

    public bool IsBusy => Hands.ArePainting;

    public abstract bool HasPlacedSomethingOnCanvas { get; }

    /// <summary>There is a step back.</summary>
    public abstract bool CanUndo { get; }

    /// <summary>Enough for a picture, though never a reason to stop.</summary>
    public abstract bool IsComplete { get; }

    /// <summary>A touch or stroke that would do some good now, in the picture's pixels.</summary>
    public abstract IReadOnlyList<Vector2> Example { get; }

    /// <summary>Draws light on all that can be painted, in the picture's pixels. None if that is the whole picture.</summary>
    public virtual Action<SKCanvas>? ShineWhere =>
        Ground is { } ground ? canvas => Glow.Shine(canvas, ground, Colour.Marigold) : null;

    /// <summary>One to try next, as long as the picture needs more of them.</summary>
    public Tool? Suggestion =>
        colorUsedList.Count < Wanted.Colours && colorUsedList.Contains(Pot)
            ? Tools.FirstOrDefault(tool => tool.IsColour && !colorUsedList.Contains(tool))
        : !HasEnoughTools && ridavUsedList.Contains(Tool)
            ? Tools.FirstOrDefault(tool => !tool.IsColour && !tool.IsEraser && !ridavUsedList.Contains(tool))
        : null;

    /// <summary>So many different ones make a picture.</summary>
    protected abstract (int Colours, int Tools) Wanted { get; }

    /// <summary>What can be painted, if that is not the whole picture.</summary>
    protected virtual SKPath? Ground => null;

    protected virtual bool IsOnGround(Vector2 place) => Ground?.Contains(place.X, place.Y) == true;

    protected bool HasWantedTools => colorUsedList.Count >= Wanted.Colours && HasEnoughTools;

    protected virtual bool HasEnoughTools => ridavUsedList.Count >= Wanted.Tools;

    protected abstract string Extension { get; }

    /// <summary>What may move while the frame around the picture stays where it is.</summary>
    protected StageObject Paper => Page.Object.Parent!;

    Hands Hands => field ??= new(Page);

    string File => ArtFiles.Unfinished(course, activity, Extension);

    string View => ArtFiles.Unfinished(course, activity, ArtFiles.Seen);

    string Used => ArtFiles.Unfinished(course, activity, ArtFiles.Tools);

    /// <summary>What was left here the last time.</summary>
    public async Task LoadSavedData()
    {
        if (await Portfolio.Current.Find(File) is not { Length: > 0 } bytes || IsDestroyed)
            return;
        try
        {
            await LoadData(bytes);
            var used = Encoding.UTF8.GetString(await Portfolio.Current.Find(Used) ?? []).Split('\n');
            foreach (var tool in Tools.Where(tool => used.Contains(tool.Name)))
                (tool.IsColour ? colorUsedList : ridavUsedList).Add(tool);
        }
        catch (Exception error) when (error is InvalidOperationException or FormatException)
        {
            // That the room has gone meanwhile is no fault of the picture's.
            if (!IsDestroyed)
                Files.SetAside(File, error.Message);
        }
    }

    public void SaveData()
    {
        // Paint may still run down a wall that hangs in the gallery already.
        if (isForgotten)
            return;
        // The first stroke may have led past it.
        if (!HasPlacedSomethingOnCanvas)
            LookForPaint();
        // An empty picture is as good as none.
        if (!HasPlacedSomethingOnCanvas)
        {
            Drop().Forget(this);
            return;
        }
        Portfolio.Current.Keep(File, Pack());
        var seen = Seen();
        Portfolio.Current.Keep(View, () => Sketches.Shrink(seen()));
        var used = string.Join('\n', ridavUsedList.Concat(colorUsedList).Select(tool => tool.Name));
        Portfolio.Current.Keep(Used, () => Encoding.UTF8.GetBytes(used));
    }

    /// <summary>It is finished, or begun anew.</summary>
    public async Task Forget()
    {
        isForgotten = true;
        await Drop();
    }

    async Task Drop()
    {
        await Portfolio.Current.Drop(File);
        await Portfolio.Current.Drop(View);
        await Portfolio.Current.Drop(Used);
    }

    public void Take(Tool tool)
    {
        if (tool.IsColour)
            Pot = tool;
        // Who takes a colour wants to paint with it.
        if (tool.Mode != DrawModes.COLOR_PICKER)
            Tool = tool;
        else if (Tool.IsEraser)
            Tool = Usual;
        if (!Tool.IsEraser)
            Usual = Tool;
        OnTaken(tool);
    }

    /// <summary>The same, by the child.</summary>
    public void ColorRidavChanged(Tool tool)
    {
        ColorOrRidavChanged = true;
        Take(tool);
    }

    /// <summary>One step back. Answers whether there was any.</summary>
    public bool Undo()
    {
        TakeBackHand();
        if (IsBusy)
            return false;
        // A touch that has left nothing is no step.
        var hasChanged = false;
        while (!hasChanged && CanUndo)
            hasChanged = TakeBack();
        if (!hasChanged)
            return false;
        LookForPaint();
        TapCount = Math.Max(0, TapCount - 1);
        SaveData();
        return true;
    }

    /// <summary>What lies on the picture and is no part of it goes.</summary>
    public virtual Story ClearAway()
    {
        yield break;
    }

    /// <summary>The picture comes to life for a moment. It looks as before when that is over.</summary>
    public abstract Story PlayEndAnimation();

    /// <summary>Something in the picture stirs by itself. Answers whether anything there is alive.</summary>
    public virtual bool Stir() => false;

    public void OnPressed(Pointer pointer)
    {
        if (IsClosed || pointer.Touch is not { } finger)
        {
            pointer.Sparkle();
            return;
        }
        TakeBackHand();
        PutAwayIdleEraser();
        beside = null;
        if (Begin(Hands.PixelAt(finger.Start)) is { } stroke)
        {
            Begin(finger, stroke);
            return;
        }
        beside = finger;
        Guard.Raise(Missed, this);
    }

    /// <summary>A finger that came down beside what can be painted paints as soon as it gets there.</summary>
    public void OnDragged(Pointer pointer)
    {
        if (IsClosed || beside == null || pointer.Touch != beside)
            return;
        var place = Hands.PixelAt(beside.Position);
        if (!IsOnGround(place) || Enter(place) is not { } stroke)
            return;
        Begin(beside, stroke);
        beside = null;
    }

    /// <summary>A finger pulls the tool here from the tray. Answers whether it has arrived, and goes on with it.</summary>
    public bool Join(Touch finger)
    {
        var place = Hands.PixelAt(finger.Position);
        if (IsClosed || !Reaches(place))
            return false;
        TakeBackHand();
        PutAwayIdleEraser();
        if (Enter(place) is not { } stroke)
            return false;
        Begin(finger, stroke);
        return true;
    }

    /// <summary>How it looks on the tray now.</summary>
    public virtual Sprite PictureOf(Tool tool) => tool.Picture;

    /// <summary>So many degrees a tool's pieces lie turned, anticlockwise.</summary>
    public virtual float TurnOf(Tool tool) => 0;

    /// <summary>The tool in hand has pieces that can be turned.</summary>
    public virtual bool CanTurn => false;

    public virtual void Turn() { }

    protected override void OnCreated()
    {
        Tool = Usual = FirstTool;
        Pot = Tools.FirstOrDefault(tool => tool.IsColour) ?? FirstTool;
        Take(FirstTool);
    }

    protected abstract Task LoadData(byte[] bytes);

    /// <summary>What writes the picture as it is now, on a worker.</summary>
    protected abstract Func<byte[]> Pack();

    /// <summary>What draws it for its easel, on a worker.</summary>
    protected virtual Func<Texture> Seen()
    {
        var page = Page.Picture.Copy(new(0, 0, Sketches.Side, Sketches.Side));
        return () => page;
    }

    /// <summary>
    /// What the tool in hand does, also for a finger that brings it in over the edge, where nothing can be painted yet. Leaves
    /// nothing yet.
    /// </summary>
    protected abstract Stroke? Enter(Vector2 place);

    /// <summary>
    /// A finger comes down on the picture: it may also take hold of what lies there. None if nothing can be done there.
    /// </summary>
    protected virtual Stroke? Begin(Vector2 place) => Enter(place);

    /// <summary>Whether a tool that is pulled there has arrived.</summary>
    protected virtual bool Reaches(Vector2 place) => Sketches.Contains(place);

    /// <summary>From here on, <see cref="TakeBack"/> leads back.</summary>
    protected abstract void Remember();

    /// <summary>Answers whether that is a difference.</summary>
    protected abstract bool TakeBack();

    /// <summary>Something was painted, erased or taken back: is there anything on the picture now?</summary>
    protected virtual void LookForPaint() { }

    protected virtual void OnTaken(Tool tool) { }

    /// <summary>The tool in hand, and the colour if it paints with one, have left something.</summary>
    protected void CountUse(bool withColour)
    {
        TapCount++;
        if (!Tool.IsEraser && ridavUsedList.Add(Tool))
            Guard.Raise(Discovered, Tool, this);
        if (withColour && colorUsedList.Add(Pot))
            Guard.Raise(Discovered, Pot, this);
    }

    protected override void Update()
    {
        ShowEraser();
        if (!Hands.Follow())
            return;
        if (Tool.IsEraser)
            LookForPaint();
        Guard.Raise(Touched, this);
        if (!IsBusy)
            SaveData();
    }

    protected override void OnDestroyed()
    {
        if (Hands.AreBusy)
            SaveData();
    }

    // What the hand has left that only rests on the picture is no paint.
    void TakeBackHand()
    {
        if (!Hands.AreBusy || IsBusy)
            return;
        Hands.LetGo();
        if (!isRemembered || isShared)
            return;
        TakeBack();
        LookForPaint();
        TapCount = Math.Max(0, TapCount - 1);
    }

    // Whoever takes it first wants to paint with it.
    void PutAwayIdleEraser()
    {
        if (!Tool.IsEraser || HasPlacedSomethingOnCanvas)
            return;
        Take(Usual);
        Guard.Raise(NothingErased, this);
    }

    // Nothing else is seen of what it does where the picture is bare.
    void ShowEraser()
    {
        if (!Tool.IsEraser || Hands.First is not { } place)
        {
            rubber?.Destroy();
            rubber = null;
            return;
        }
        rubber ??= Object.Put("Eraser", new SpriteRenderer(ArtSigns.Eraser) { Order = EraserOrder }).Object;
        rubber.LocalPosition = new Vector3(Page.PlaceOf(place), 0);
    }

    void Begin(Touch finger, Stroke stroke)
    {
        if (Tool.IsEraser && !stroke.IsPlay)
            stroke = new Sounding(stroke, Sounds, "SFX_Eraser");
        isShared = IsBusy;
        if (!isShared)
            isRemembered = false;
        if (!isRemembered && !stroke.IsPlay)
        {
            Remember();
            isRemembered = true;
        }
        Hands.Begin(finger, stroke);
    }
}
