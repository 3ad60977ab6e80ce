namespace Corvanta.Kit;

// What the child's finger, or the hand, has written.
public abstract partial class WritingSheet : IPressed, IDragged
{
    const float Pen = 0.42f;

    // After so many seconds without another stroke the child seems to be done. Half of a w is a v, and small hands rest.
    const float WritingTimeout = 8;

    // Another digit, too, may get its second stroke.
    const float BetweenStrokes = 1;

    // A child that only scribbles loses its oldest strokes.
    const int MostStrokes = 10;

    // Within a letter the hand never jumps so far without lifting its finger.
    const float Jump = 0.3f;

    // A quarter of a small letter. A finger that slips while it taps leaves less.
    const float ShortestStroke = 0.5f;

    readonly List<PaperLine> ink = [];

    // A finger or a palm is on each of them.
    readonly List<PaperLine> writing = [];
    PaperLine? latest;
    Routine? waiting;

    /// <summary>The child is busy with a letter, or no longer.</summary>
    public event Action<bool>? Busy;

    /// <summary>The child has stopped writing, and this is not what was wanted.</summary>
    public event Action<Reading, string>? Puzzled;

    /// <summary>The child has wiped the sheet itself.</summary>
    public event Action? Erased;

    public bool HasInk => ink.Count > 0;

    /// <summary>The end of the latest line, of a child or of the hand, on the sheet.</summary>
    protected Vector2? Tip => latest is { Points: [.., var end] } ? end : null;

    /// <summary>It is up, and waits for a finger.</summary>
    public bool IsOpen { get; set; }

    // Taps leave only dots, and nobody has to read those.
    bool HasStrokes => ink.Exists(line => Handwriting.IsStroke(line.Points, ShortestStroke));

    bool TakesInk => IsOpen && !IsRight && InputController.InputAvailable;

    void IPressed.OnPressed(Pointer pointer)
    {
        if (!TakesInk || pointer.Touch == null)
            pointer.Sparkle();
        else
            StartRoutine(Follow(pointer.Touch));
    }

    // The ink follows the finger by itself; but whoever writes is at work, and the paper hand leaves.
    void IDragged.OnDragged(Pointer pointer) { }

    internal void Erase()
    {
        Sound(PenSound.Erases);
        StartRoutine(Wipe());
        Erased?.Invoke();
    }

    /// <summary>All lines run back to where they began.</summary>
    public Story Wipe()
    {
        waiting?.Stop();
        eraser.Show(false);
        var leaving = ink.ToList();
        ink.Clear();
        Busy?.Invoke(false);
        PointOut();
        while (leaving.Exists(line => line.Points.Count > 0))
        {
            leaving.ForEach(line => line.TakeBack(0.5f));
            yield return Wait.Frame;
        }
        leaving.ForEach(line => line.Object.Destroy());
    }

    /// <summary>The hand writes it, for all to see. If it acts, that is in the child's place; else the ink is taken back.</summary>
    public Story WriteBy(FUEHand hand)
    {
        if (HasStrokes)
            yield break;
        Clear();
        var counts = hand.Acts;
        List<PaperLine> shown = [];
        Sound(PenSound.Writes);
        yield return hand.Write(this, lines.Select(line => line.Select(ToWorld)), Draw);
        Sound(PenSound.Rests);
        // A child that has begun meanwhile writes it itself.
        if (counts && !HasStrokes)
        {
            Clear();
            ink.AddRange(shown);
            Accept();
            yield break;
        }
        foreach (var line in shown)
            line.Object.Destroy();

        void Draw(Vector2 place)
        {
            var at = Object.ToLocal(new Vector3(place, Object.Position.Z)).AsVector2();
            if (shown.Count == 0 || Vector2.Distance(shown[^1].Points[^1], at) > Jump)
                shown.Add(PutLine(counts ? Ink : Shown));
            shown[^1].Add(at);
        }
    }

    /// <summary>The writing leaves the sheet, shrinks, and lands there.</summary>
    public Story FlyTo(Vector2 place, float size)
    {
        var flight = new StageObject("Writing") { Position = Object.Position };
        foreach (var line in ink)
            line.Object.SetParent(flight);
        ink.Clear();
        yield return Wait.All(flight.JumpTo(place, 1.2f, 0.6f), flight.ScaleTo(size, 0.6f));
        flight.Destroy();
    }

    /// <summary>What the child has written, stroke by stroke, as it lies on the sheet.</summary>
    public IReadOnlyList<Vector2[]> Strokes => ink.ConvertAll(line => line.Points.ToArray());

    /// <summary>The writing swells once, with pride.</summary>
    public void Glow()
    {
        foreach (var line in ink)
            line.TintTo(Proud, 0.2f);
        Object.ScaleBy(1.04f, 0.18f).ThereAndBack();
    }

    void Clear()
    {
        waiting?.Stop();
        eraser.Show(false);
        ink.ForEach(line => line.Object.Destroy());
        ink.Clear();
    }

    Vector2 ToWorld(Vector2 place) => Object.ToWorld(new Vector3(place, 0)).AsVector2();

    PaperLine PutLine(Rgba colour) =>
        latest = Object.Put("Line", new PaperLine(Pen) { Colour = colour, Order = order + 20 });

    Story Follow(Touch touch)
    {
        waiting?.Stop();
        if (ink.Count == MostStrokes)
        {
            ink[0].Object.Destroy();
            ink.RemoveAt(0);
        }
        var line = PutLine(Ink);
        ink.Add(line);
        writing.Add(line);
        if (ink.Count == 1)
            Busy?.Invoke(true);
        Sound(PenSound.Writes);
        yield return line.Follow(touch);
        LeaveLongest();
        writing.Remove(line);
        if (writing.Count > 0)
            yield break;
        Sound(PenSound.Rests);
        yield return Wait.For(Read());
    }

    // Of two hands that are on the sheet at once, one only lies there, or moves along with its own finger. The next stroke may
    // have begun in the very moment in which this one ended.
    void LeaveLongest()
    {
        var together = ink.FindAll(line => writing.Contains(line) && line.Points.Count > 0);
        together.Remove(together.MaxBy(line => LengthOf(line.Points))!);
        ink.RemoveAll(together.Contains);
        together.ForEach(line => line.Object.Destroy());
    }

    static float LengthOf(IReadOnlyList<Vector2> line) => line.Zip(line.Skip(1), Vector2.Distance).Sum();

    Story Read()
    {
        var (strokes, text) = (Strokes.ToList(), wanted);
        if (strokes.Count == 0)
            yield break;
        var reading = Workers.Run(() => Handwriting.ReadLatest(strokes, text, ShortestStroke));
        yield return Wait.For(reading);
        // It was wiped meanwhile, or the child writes on.
        if (ink.Count != strokes.Count || writing.Count > 0 || text != wanted || IsRight)
            yield break;
        if (reading.Result is { IsRight: true, IsUnfinished: false })
            Accept();
        else
            waiting = StartRoutine(LosePatience(reading.Result));
    }

    Story LosePatience(Reading reading)
    {
        PointOut();
        if (reading.IsOther)
            yield return Wait.Seconds(BetweenStrokes);
        // Who scribbles on and on never pauses, and needs help all the more.
        else if (ink.Count < MostStrokes)
        {
            eraser.Show(true);
            // The hat of a 5 often comes late. Whoever thinks that it is done sees what is missing, and keeps what it has.
            if (reading.IsUnfinished)
            {
                yield return Wait.Seconds(Patience.Reading);
                ShowModel(withDots: false);
            }
            yield return Wait.Seconds(WritingTimeout);
        }
        // A 5 without its hat is none yet.
        if (HasStrokes)
            Puzzled?.Invoke(reading.IsRight ? new Reading("", false) : reading, wanted);
        else
            StartRoutine(Wipe());
    }

    void Accept()
    {
        IsRight = true;
        Busy?.Invoke(false);
        eraser.Show(false);
        HideModel();
        PointOut();
    }
}
