/*
 * Checks that pictures are not blank, that the scenery of the rooms bakes without a warning, and
 * that the curtain leaves no gap around the stage. One more test compares the type names of two
 * assemblies.
 */
using Corvanta.Look.Screens;
using Corvanta.Show;

namespace Corvanta.Look.Tests;

public sealed class PictureTests
{
    [Fact(Explicit = true)]
    public void Every_reference_picture_can_be_drawn() =>
        Assert.Empty(Picture.All.Values.AsParallel().Where(IsBlank).Select(picture => picture.Name).ToList());

    [Fact]
    public void The_scenery_of_the_rooms_bakes_without_a_stand_in()
    {
        using var show = new Rehearsal();
        // The stage does nothing itself; opening it loads the two sheets, and a drawing that
        // throws would leave a warning.
        show.Write("Rooms", () => { }, HomeRoomScenery.Sheet, MissionAreaScenery.Sheet);

        show.Open("Rooms");

        Assert.Empty(show.Take(Severity.Warning));
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1024, 768)]
    [InlineData(1720, 720)]
    [InlineData(400, 900)]
    public void The_curtain_covers_all_around_the_stage(int width, int height)
    {
        var fit = new ScreenFit(width, height);
        using var window = new SKBitmap(width, height);
        using var canvas = new SKCanvas(window);
        canvas.Clear();

        PaperCurtain.Draw(canvas, fit);

        // Pixels come row by row, so in a window 400 wide number 805 is x = 5, y = 2. Outside the
        // area the least alpha must be 255, as untouched pixels have 0.
        var around = window.Pixels.Where((_, i) => !fit.Area.Contains(i % width, i / width));
        Assert.Equal(255, around.Min(pixel => pixel.Alpha));
    }

    [Fact]
    public void No_type_is_called_like_one_of_the_stage_since_games_use_both()
    {
        // Sheet and Sprite stand for their assemblies; names are compared without namespaces.
        Assert.Empty(NamesBeside<Sheet>().Intersect(NamesBeside<Sprite>()));

        static IEnumerable<string> NamesBeside<T>() =>
            typeof(T)
                .Assembly.GetTypes()
                .Where(type => !type.IsNested && type.Namespace?.StartsWith("Corvanta") == true)
                .Select(type => type.Name);
    }

    static bool IsBlank(Picture picture)
    {
        using var image = picture.Render();
        using var pixels = image.PeekPixels();
        var all = pixels.GetPixelSpan<uint>();
        // One colour all over counts as blank, even if it is solid.
        return !all.ContainsAnyExcept(all[0]);
    }
}
