using Corvanta.Look.Widgets;
using Corvanta.ServerSystem;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>
/// The sheet behind the last page. A tap picks it up, and then every finger draws on it. What the child has drawn stays
/// there. An empty one goes to the parent by letter, to be printed.
/// </summary>
public sealed class Activity(ListedBook book, Sprite sheet, SoundSource effects) : Component, IPressed
{
    const float SecondsToGrow = 0.5f;
    const float SecondsBetweenNods = 20;
    const float LineWidth = 0.14f;
    const float RestingSize = 0.78f;

    static readonly Vector2 place = new(OpenBook.Page.X / 2, 0);
    static readonly SoundTable sounds = SoundTable.Named("StoryBook.Reader");

    readonly SortingGroup drawing = new() { Clip = sheet.Bounds, Order = 1 };
    readonly Stack<PaperLine> lines = [];
    readonly string file = DataSystemUtility.PathOf($"{book.Folder}Drawing");
    readonly List<StageObject> pencils = [];
    readonly Cue call = Cue.Hint();
    Canvas canvas = null!;
    Button check = null!;
    Button undo = null!;
    double nextNod;
    bool isSent;
    int pencil;

    /// <summary>The child has put it down, and something of its own is on it.</summary>
    public event Action? Drawn;

    /// <summary>It is in the child's hands.</summary>
    public bool IsOpen { get; private set; }

    void IPressed.OnPressed(Pointer pointer)
    {
        if (!IsOpen)
            Open();
        else if (pointer.Touch is { } touch)
            StartRoutine(Draw(touch));
    }

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(sheet));
        // The pencil ends where the paper does.
        Object.Put("Drawing", drawing);
        Object.Add(new BoxCollider { Size = sheet.Bounds.Size });
        Object.Add(Cue.Tap(CueRole.Toy));
        (Object.LocalPosition, Object.LocalScale) = (new Vector3(place, -1), new Vector3(RestingSize, RestingSize, 1));
        canvas = Object.Parent!.Put("Pencil box", new Canvas { Order = PlayedGame.ButtonsOrder + 1 });
        for (var i = 0; i < ReaderScenery.Pencils.Count; i++)
            PutPencil(i);
        check = canvas.PutRoundButton(Sign.Check, Canvas.Spot(1760, 600), Colour.Moss);
        check.Clicked.Add(Close);
        check.TakesEscape = true;
        undo = canvas.PutRoundButton(ReaderScenery.Undo, Canvas.Spot(1760, 820), Colour.Plum, CueRole.Toy);
        undo.IsTyped = true;
        undo.Clicked.Add(TakeBack);
        foreach (var kept in Shelf.Current.Take<SheetDrawing>(file).Lines)
            Array.ForEach(kept.Points, PutLine(kept.Colour).Add);
        undo.Object.IsOn = lines.Count > 0;
        check.Object.Add(call).Enabled = false;
        canvas.Object.IsOn = false;
    }

    // Another finger may turn the page back meanwhile.
    protected override void OnDisabled()
    {
        if (IsOpen)
            Close();
    }

    // Who has drawn enough sees how to go on.
    protected override void Update()
    {
        if (!IsOpen || Clock.Time < nextNod)
            return;
        nextNod = Clock.Time + SecondsBetweenNods;
        check.Nod();
        CallToCheck(true);
    }

    void CallToCheck(bool isCalling)
    {
        check.Object.Need<Cue>().Role = isCalling ? CueRole.Wanted : CueRole.Exit;
        call.Enabled = isCalling;
    }

    void PutPencil(int number)
    {
        var button = canvas.PutPictureButton(
            "Pencil",
            ReaderScenery.Pencils[number],
            new(300, 140),
            Canvas.Spot(150, 200 + 160 * number),
            CueRole.Toy
        );
        button.Clicked.Add(() => Take(number));
        pencils.Add(button.Face!);
    }

    // The one that is in use looks out of the box.
    void Take(int number)
    {
        pencil = number;
        foreach (var (i, each) in pencils.Index())
            each.MoveXTo(i == number ? 70 : 0, 0.2f, local: true).Eased(Ease.OutBack);
    }

    void Open()
    {
        (IsOpen, nextNod) = (true, Clock.Time + SecondsBetweenNods);
        effects.Overlay(sounds["PDFButton"].Next().Clip);
        this.MoveTo(Vector2.Zero, SecondsToGrow, local: true).Eased(Ease.OutBack);
        this.ScaleTo(1, SecondsToGrow).Eased(Ease.OutBack);
        canvas.Object.IsOn = true;
        CallToCheck(false);
        Take(pencil);
        if (isSent)
            return;
        isSent = true;
        ProfileHandlingBackendMethods
            .PostInSession(
                ServerAPI.sendPDF,
                ("email", Constants.USER_NAME),
                ("story", book.Folder),
                ("title", book.Name.Replace('|', ' '))
            )
            .Forget();
    }

    Story Draw(Touch touch)
    {
        yield return PutLine(ReaderScenery.PencilColours[pencil]).Follow(touch);
        Save();
    }

    PaperLine PutLine(Rgba colour)
    {
        var line = new PaperLine(LineWidth) { Colour = colour, Lift = 0 };
        drawing.Object.Put("Line", line);
        lines.Push(line);
        undo.Object.IsOn = true;
        return line;
    }

    void TakeBack()
    {
        if (lines.TryPop(out var last))
            last.Object.Destroy();
        undo.Object.IsOn = lines.Count > 0;
        Save();
    }

    void Save()
    {
        var all = lines
            .Reverse()
            .Select(line => new SheetDrawing.Line { Colour = line.Colour.ToHtml(), Points = [.. line.Points] });
        Shelf.Current.Put(file, new SheetDrawing { Lines = [.. all] });
    }

    void Close()
    {
        IsOpen = canvas.Object.IsOn = false;
        this.MoveTo(place, SecondsToGrow, local: true).Eased(Ease.InOutSine);
        this.ScaleTo(RestingSize, SecondsToGrow).Eased(Ease.InOutSine);
        if (lines.Count > 0 && Object.IsActive)
            Guard.Raise(Drawn, this);
    }
}
