using Corvanta.Look.Widgets;

namespace Corvanta.Zadarid.Passport;

/// <summary>Turns a passport's pages back and on. Each button shows while there is a page for it.</summary>
/// <param name="turn">Hears -1 or 1.</param>
sealed class PageButtons(PassportBook book, Action<int> turn) : Component
{
    readonly Cue call = Cue.Hint();
    Button back = null!;
    Button next = null!;

    /// <summary>There is more to see.</summary>
    /// <returns>The button that leads there.</returns>
    public IPlaced CallNext()
    {
        next.Nod();
        call.Enabled = true;
        return next;
    }

    protected override void OnCreated()
    {
        back = Object.PutRoundButton(Sign.Back, Canvas.Spot(120, 640), Colour.Teal, CueRole.Toy);
        next = Object.PutRoundButton(Sign.Next, Canvas.Spot(1800, 640), Colour.Teal, CueRole.Toy);
        back.Clicked.Add(() => turn(-1));
        next.Clicked.Add(() => turn(1));
        next.Clicked.Add(() => (next.Object.Need<Cue>().Role, call.Enabled) = (CueRole.Toy, false));
        next.Object.Add(call).Enabled = false;
        Show();
    }

    protected override void Update() => Show();

    void Show() =>
        (back.Object.IsOn, next.Object.IsOn) = (book.IsOpen && book.Page > 0, book.IsOpen && book.Page < book.LastPage);
}
