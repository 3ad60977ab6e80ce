/*
 * Saves two skins, red and then green, on a figure with two parts, and checks which one is put on
 * for an index in or out of range.
 */
namespace Corvanta.Vadavizezas.Tests;

public sealed class SkinTests
{
    [Theory]
    [InlineData(-1, "#FF0000")]
    [InlineData(1, "#00FF00")]
    [InlineData(9, "#00FF00")]
    public void A_figure_puts_on_the_skin_that_comes_nearest_and_a_lost_part_is_passed_over(int skin, string colour)
    {
        using var show = new Rehearsal();
        var thing = new StageObject("Figure");
        var (hat, scarf) = (new SpriteRenderer(null), new SpriteRenderer(null));
        var skins = thing.Add(new SkinSets());
        // Nothing is saved yet, so this call must simply do nothing.
        skins.ApplySkin(skin);
        thing.Put("Hat", hat);
        // The scarf's object is off, yet its colour has to be saved and put on.
        thing.Put("Scarf", scarf).Object.IsOn = false;
        foreach (var worn in new[] { "#FF0000", "#00FF00" })
        {
            hat.Colour = scarf.Colour = worn;
            skins.SaveSkin();
        }
        // The saved skins still hold the hat. -1 then falls to the first skin and 9 to the last,
        // index 1.
        hat.Object.Destroy();

        skins.ApplySkin(skin);

        Assert.Equal(colour, scarf.Colour);
    }
}
