using Corvanta.ArtApp;
using SkiaSharp;

namespace Corvanta.Attic.Tests;

public sealed class SparePaintingTests : IDisposable
{
    const int Side = 400;

    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_part_of_a_print_has_another_colour_on_each_panel_and_three_steps_lead_back()
    {
        Rgba[] palette = ["#FF0000", "#FFFF00", "#0000FF", "#00FF00"];
        QuiloFigure[] panels = [];
        var print = Stage(root =>
        {
            panels = [.. Enumerable.Range(0, 4).Select(i => NewPanel(root, new(i % 2 * 4 - 2, 2 - i / 2 * 4)))];
            return new QuiloPresk(panels, palette) { Color = palette[1] };
        });

        new Finger(show).Tap(Aim.World(-2, -2));
        Assert.Equal([2, 3, 1, 0], panels.Select(panel => Array.IndexOf(palette, panel.Items[0].Colour)));
        Assert.False(print.CheckCompletion());

        print.Undo();
        Assert.False(print.CanUndo);
        Assert.All(panels, panel => Assert.Equal(Rgba.White, panel.Items[0].Colour));
    }

    [Fact]
    public void A_sticker_jumps_into_a_near_circle_and_gives_it_back()
    {
        var tool = new Tool("Star", DrawModes.STICKER, Sprite.Of(new Texture(80, 80), pixelsPerUnit: 100));
        var pattern = Stage(_ => new AUSPattern([new(3, -2)], activity: 1));
        pattern.SetCustomRidavActive(tool);
        show.Play(1);

        Drag(new(0, 2), new(-4, -3));
        Assert.False(pattern.CanUndo);
        Drag(new(0, 2), new(3.4f, -2.3f));
        Assert.True(pattern.CanUndo);

        pattern.Undo();
        Assert.False(pattern.CanUndo);
    }

    [Fact]
    public void Colour_stops_at_the_lines_of_a_drawing()
    {
        // A black line across the middle.
        var mask = new byte[4 * Side * Side];
        Array.Fill(mask, byte.MaxValue);
        Array.Clear(mask, 4 * Side * (Side / 2), 4 * Side);
        var page = new PaintLayer(Side, Side, 100);
        var paint = Stage(root =>
        {
            root.Add(page);
            root.Add(new BoxCollider(4, 4));
            return new TracingPaint(page, mask);
        });

        new Finger(show).Tap(Aim.World(0, 1));
        Assert.Equal((true, false), (IsPainted(page, 10, 10), IsPainted(page, 10, 390)));
        paint.Undo();
        Assert.False(IsPainted(page, 10, 10));
    }

    [Fact]
    public void Thin_colour_covers_a_place_once_in_a_stroke_and_darkens_with_the_next()
    {
        var page = Stage(_ => new PaintLayer(Side, Side, 100));
        var stroke = Begin();
        stroke.MoveTo(new(350, 200));
        var once = page.Picture[200, 200].A;
        stroke.MoveTo(new(50, 200));
        Assert.Equal(once, page.Picture[200, 200].A);

        Begin().MoveTo(new(350, 200));
        Assert.True(page.Picture[200, 200].A > once);

        WaterColour Begin()
        {
            var begun = new WaterColour("#0000FF", 0.3f, 40, page.Paint);
            begun.MoveTo(new(50, 200));
            return begun;
        }
    }

    [Fact]
    public void A_figure_is_traced_point_by_point()
    {
        var page = new PaintLayer(Side, Side, 100);
        var figure = Stage(root =>
        {
            root.Add(page);
            root.Add(new BoxCollider(4, 4));
            Vector2[][] paths =
            [
                [new(50, 100), new(200, 100), new(350, 100)],
                [new(50, 300), new(350, 300)],
            ];
            return new TraceFigure(page, paths, new FeltPen("#000000", 20));
        });

        Drag(new(0, 1), new(1.5f, 1));
        Assert.Equal((0, 0), (figure.CurrentPath, figure.CurrentPoint));
        Drag(new(-1.5f, 1), new(1.5f, 1));
        Assert.Equal((1, 0), (figure.CurrentPath, figure.CurrentPoint));
        figure.Undo();
        Assert.Equal((0, 0), (figure.CurrentPath, figure.CurrentPoint));
        Drag(new(-1.5f, 1), new(1.5f, 1));
        Drag(new(-1.5f, -1), new(1.5f, -1));
        Assert.True(figure.IsComplete);
        figure.Undo();
        figure.Undo();
        Assert.Equal((0, 0), (figure.CurrentPath, figure.CurrentPoint));
    }

    [Fact]
    public void A_letter_fills_step_by_step_behind_a_finger_that_leaves_nothing_out()
    {
        var page = new PaintLayer(Side, Side, 100);
        var letter = Stage(root =>
        {
            root.Add(page);
            return new Tracer(page, [Band(100), Band(300)], new FeltPen("#000000", 20));
        });

        Drag(new(0, 1), new(1.5f, 1));
        Assert.Equal((0, 0), (letter.activeStep, letter.progress));
        Drag(new(-1.5f, 1), new(0, 1));
        Assert.Equal(0.5f, letter.progress, 0.01f);
        Assert.Equal((true, false), (IsPainted(page, 100, 100), IsPainted(page, 300, 100)));
        Drag(new(0, 1), new(1.5f, 1));
        Assert.Equal((1, 0), (letter.activeStep, letter.progress));
        Assert.True(IsPainted(page, 300, 100));

        static Route Band(float y) => Route.Straight(new(50, y, 0), new(350, y, 0));
    }

    T Stage<T>(Func<StageObject, T> make)
        where T : Component
    {
        T made = null!;
        show.Write(
            "Studio",
            () =>
            {
                var root = new StageObject("Root");
                root.Add(new InputController());
                new StageObject("Camera").Add(new Camera()).Object.Tag = Camera.MainTag;
                made = root.Add(make(root));
            }
        );
        show.Open("Studio");
        show.Play(0.1f);
        return made;
    }

    static QuiloFigure NewPanel(StageObject root, Vector2 place)
    {
        var panel = new StageObject("Panel", root) { LocalPosition = new Vector3(place, 0) };
        var part = panel.Put("Part", new SpriteRenderer());
        part.Object.Add(new BoxCollider(2, 2));
        return new(panel, [part]);
    }

    void Drag(Vector2 from, Vector2 to)
    {
        var finger = new Finger(show);
        finger.Press(Aim.World(from.X, from.Y));
        for (var step = 1; step <= 10; step++)
        {
            var place = Vector2.Lerp(from, to, step / 10f);
            finger.MoveTo(Aim.World(place.X, place.Y));
        }
        finger.Release();
        show.Play(1);
    }

    static bool IsPainted(PaintLayer page, int x, int y) => page.Picture[x, Side - 1 - y].A > 0;
}
