namespace Corvanta.Kit;

// What the child's finger, or the hand, has written.
public abstract partial class WritingSheet : IPressed, IDragged
{
    const float Pen = 0.42f;

    // After so many seconds without another stroke the child seems to be done. Half of a w is a v, and small hands rest.
    const float WritingTimeout = 8;

    // Another digit, too, may get its second stroke.
    const float BetweenStrokes = 1;

    // No letter has nearly so many. What fills the sheet is a drawing.
    const int MostStrokes = 10;

    // There, and so small, the hand writes beside that.
    const float Small = 0.4f;
    static readonly Vector2 corner = new(-1.6f, 1.4f);

    // Within a letter the hand never jumps so far without lifting its finger.
    const float Jump = 0.3f;

    // A quarter of a small letter. A finger that slips while it taps leaves less.
    const float ShortestStroke = 0.5f;

    readonly List<PaperLine> ink = [];

    // It stays when the letter flies away.
    readonly List<PaperLine> drawing = [];

    // A finger or a palm is on each of them.
    readonly List<PaperLine> writing = [];
    PaperLine? latest;

    // What the hand writes on.
    StageObject? leaf;
    Routine? waiting;

    /// <summary>The child is busy with a letter, or no longer.</summary>
    public event Action<bool>? Busy;

    /// <summary>The child has stopped writing, and this is not what was wanted.</summary>
    public event Action<Reading, string>? Puzzled;

    /// <summary>The child has wiped the sheet itself.</summary>
    public event Action? Erased;

    public bool HasInk => ink.Count > 0;

    /// <summary>The letter on it is the hand's.</summary>
    public bool IsByHand => ink.Exists(line => line.Object.Parent == leaf);

    /// <summary>The child has drawn something, and no letter. That is no answer, and nobody wipes it.</summary>
    public bool HasDrawing => ink.Count >= MostStrokes;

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
        Guide.LeaveAlone();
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

    /// <summary>
    /// The hand writes it, for all to see: small and in a corner, if the child has filled the sheet. If it acts, that is in the
    /// child's place; else its ink is taken back.
    /// </summary>
    public Story WriteBy(FUEHand hand)
    {
        var (counts, isBeside) = (hand.Acts, HasStrokes);
        // Who has only begun is left alone with it.
        if (isBeside && !counts && !HasDrawing)
            yield break;
        if (!isBeside)
            Clear();
        leaf?.Destroy();
        var page = leaf = new StageObject("Leaf", Object);
        if (isBeside)
            (page.LocalPosition, page.LocalScale) = (new Vector3(corner, 0), new Vector3(Small, Small, 1));
        List<PaperLine> shown = [];
        Sound(PenSound.Writes);
        // Whoever begins itself while it only shows has the sheet.
        yield return Wait.Any(
            hand.Write(this, lines.Select(line => line.Select(ToWorld)), Draw),
            Wait.Until(() => !counts && !isBeside && HasStrokes)
        );
        Sound(PenSound.Rests);
        // A child that has begun meanwhile writes it itself, and a hand that was called away has written nothing.
        if (counts && shown.Count > 0 && !IsRight && (isBeside || !HasStrokes))
        {
            drawing.AddRange(ink);
            ink.Clear();
            ink.AddRange(shown);
            Accept();
        }
        else
            page.Destroy();

        Vector2 ToWorld(Vector2 place) => page.ToWorld(new Vector3(place, 0)).AsVector2();

        void Draw(Vector2 place)
        {
            // The hand may need another moment to leave the sheet to the child.
            if (page.IsDestroyed)
                return;
            var at = page.ToLocal(new Vector3(place, page.Position.Z)).AsVector2();
            if (shown.Count == 0 || Vector2.Distance(shown[^1].Points[^1], at) > Jump)
                shown.Add(PutLine(page, counts ? Ink : Shown));
            shown[^1].Add(at);
        }
    }

    /// <summary>The writing leaves the sheet, shrinks, and lands there.</summary>
    public Story FlyTo(Vector2 place, float size)
    {
        // It was wiped off in the very moment in which it was taken.
        if (ink.Count == 0)
            yield break;
        var page = ink[0].Object.Parent!;
        var flight = new StageObject("Writing") { Position = page.Position, LocalScale = page.LocalScale };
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
        foreach (var line in ink.Concat(drawing))
            line.Object.Destroy();
        ink.Clear();
        drawing.Clear();
        Busy?.Invoke(false);
    }

    PaperLine PutLine(StageObject page, Rgba colour) =>
        latest = page.Put("Line", new PaperLine(Pen) { Colour = colour, Order = order + 20 });

    Story Follow(Touch touch)
    {
        waiting?.Stop();
        var line = PutLine(Object, Ink);
        ink.Add(line);
        writing.Add(line);
        Busy?.Invoke(!HasDrawing);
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
        var (strokes, text, count) = (Strokes.TakeLast(MostStrokes).ToList(), wanted, ink.Count);
        if (count == 0)
            yield break;
        var reading = Workers.Run(() => Handwriting.ReadLatest(strokes, text, ShortestStroke));
        yield return Wait.For(reading);
        // It was wiped meanwhile, or the child writes on.
        if (ink.Count != count || writing.Count > 0 || text != wanted || IsRight)
            yield break;
        if (reading.Result is { IsRight: true, IsUnfinished: false })
            Accept();
        else
            waiting = StartRoutine(LosePatience(reading.Result));
    }

    Story LosePatience(Reading reading)
    {
        PointOut();
        // A scribble is no letter, and neither is a dot.
        if (string.IsNullOrEmpty(reading.Text) && !reading.IsUnfinished)
            Busy?.Invoke(false);
        if (reading.IsOther)
            yield return Wait.Seconds(BetweenStrokes);
        else
        {
            eraser.Show(true);
            if (HasDrawing)
                yield break;
            // The hat of a 5 often comes late. Whoever thinks that it is done sees what is missing, and keeps what it has.
            if (reading.IsUnfinished)
            {
                yield return Wait.Seconds(Patience.Reading);
                ShowModel(withDots: false);
                Guide.LeaveAlone();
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
        waiting?.Stop();
        IsRight = true;
        Busy?.Invoke(false);
        eraser.Show(false);
        HideModel();
        PointOut();
    }
}
