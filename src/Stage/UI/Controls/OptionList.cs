namespace Corvanta.Stage;

/// <summary>The open list of a drop-down, on a clear sheet that covers the screen and closes it when it is touched.</summary>
sealed class OptionList(DropDown owner) : Component, IPressed, IClicked, IDragged, IScrolled
{
    // Room for the rows' shadows, and to the edge of the screen.
    const float Rim = 16;
    const float SecondsToUnfold = 0.18f;

    readonly List<(StageObject Row, StageObject Mark)> rows = [];
    ScrollView view = null!;

    public int Pointed { get; private set; }

    public static OptionList Unfold(DropDown owner)
    {
        var sheet = owner.Object.Put(
            "Options",
            new Canvas { SortingLayer = SortingLayer.Foreground, Order = int.MaxValue }
        );
        sheet.Object.Add(new Image { Colour = Rgba.Clear });
        var list = sheet.Object.Add(new OptionList(owner));
        list.Hang();
        list.Fill();
        return list;
    }

    public void ScrollTo(int index)
    {
        Point(index);
        view.Reveal(rows[index].Row);
    }

    void IClicked.OnClicked(Pointer pointer) => CloseBy(pointer);

    // Heard here, so that nothing under the sheet hears it. A press on the list itself may become a drag.
    void IPressed.OnPressed(Pointer pointer)
    {
        if (pointer.PressedOn?.Object == Object)
            CloseBy(pointer);
    }

    void IDragged.OnDragged(Pointer pointer) { }

    void IScrolled.OnScrolled(Pointer pointer) { }

    // Below its owner, unless there is too little room, and more above.
    void Hang()
    {
        var (own, seen) = (owner.Panel().Size, owner.Panel().OnScreen);
        var scale = seen.Width / own.X;
        var wanted = owner.Options.Count * owner.RowHeight + Rim;
        var (below, above) = (seen.Min.Y / scale - Rim, (Screen.Height - seen.Max.Y) / scale - Rim);
        var drops = below >= Math.Min(wanted, above);
        var size = new Vector2(own.X + 2 * Rim, Math.Min(wanted, drops ? below : above));
        var panel = new Panel(size.X, size.Y) { Anchor = Anchor.BottomLeft, Pivot = new Vector2(0.5f, drops ? 1 : 0) };
        view = this.Put("List", panel, new ScrollView(), new Vector2(seen.Centre.X, drops ? seen.Min.Y : seen.Max.Y));
        view.Object.LocalScale = new Vector3(scale, scale / 2, 1);
        view.ScaleYTo(scale, SecondsToUnfold).Eased(Ease.OutBack).Unscaled();
    }

    void Fill()
    {
        view.Content.Object.Add(new Column { Hugs = true, Padding = new Borders(Rim, Rim, Rim, 0) });
        for (var i = 0; i < owner.Options.Count; i++)
        {
            var panel = new Panel(owner.Panel().Size.X, owner.RowHeight);
            var row = view.Content.Put($"Option {i}", panel, new Option(this, i)).Object;
            row.Add(new Image { Colour = Rgba.Clear });
            rows.Add((row, owner.DressRow(row, i)));
        }
        ScrollTo(Math.Max(0, owner.Index));
    }

    void Point(int index)
    {
        Pointed = index;
        for (var i = 0; i < rows.Count; i++)
            rows[i].Mark.IsOn = i == index;
    }

    void Choose(int index) => owner.Choose(index);

    // The second tap of two belongs to the one that has opened it.
    void CloseBy(Pointer pointer)
    {
        if (!pointer.IsSecond)
            owner.Close();
    }

    sealed class Option(OptionList list, int index) : Component, IEntered, IClicked
    {
        // A mouse that lies still does not point at the rows that keys scroll under it.
        void IEntered.OnEntered(Pointer pointer)
        {
            if (pointer.Delta != default || pointer.Touch != null)
                list.Point(index);
        }

        void IClicked.OnClicked(Pointer pointer)
        {
            if (!pointer.IsSecond)
                list.Choose(index);
        }
    }
}
