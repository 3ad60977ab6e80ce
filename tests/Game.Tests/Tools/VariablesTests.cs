/*
 * Checks the panel that turns an object's properties into rows for editing. Open starts a show and
 * puts the panel on stage for the given object. Rows are then found by title and changed through
 * their sliders, fields or colour patch. Each show uses the same scratch folder, which is how a
 * later run finds the values of an earlier one.
 */
using System.ComponentModel;
using System.ComponentModel.DataAnnotations;

namespace Corvanta.Game.Tests;

public sealed class VariablesTests : IDisposable
{
    readonly ScratchFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Each_value_has_a_row_and_a_change_outlasts_the_run()
    {
        var tuning = new Tuning();
        using (var show = Open(tuning))
        {
            // The category gives a heading of its own before its property. List entries are
            // counted from 1, and the properties of a nested object follow it with their path.
            Assert.Equal(
                [
                    "Speed",
                    "lives",
                    "is Quick",
                    "values|1|-> Entry 1",
                    "values|2|-> Entry 2",
                    "player",
                    "player->max Speed",
                    "player->hat",
                ],
                Variable.Of(tuning).Select(variable => Variable.Nicify(variable.Title))
            );
            // The property is a whole number, so 3.4 ends up as 3.
            Find.Named("lives")!.Need<Slider>().Value = 3.4f;
            Write("values|1|-> Entry 1", "7");
            Write("values|2|-> Entry 2", "8");
            // This is no number, so the speed must stay at 1.5.
            Write("player->max Speed", "abc");
            Write("player->hat", "#FF0000");
            // The filter ignores case and looks at a row's own title: the lives disappear although
            // their heading is Speed.
            Find.First<VariablesDebugger>()!.FilterEntries("speed");
            Assert.Null(Find.Named("lives"));
            Assert.NotNull(Find.Named("player->max Speed"));
        }
        Check(tuning);

        var fresh = new Tuning();
        // The new object starts with its defaults, so the changed values can only come from the
        // folder.
        using (Open(fresh))
            Check(fresh);

        static void Check(Tuning tuning)
        {
            Assert.Equal((3, 1.5f), (tuning.lives, tuning.player.maxSpeed));
            Assert.Equal([7, 8], tuning.values);
            Assert.Equal(new Rgba(1, 0, 0), tuning.player.hat);
        }
    }

    [Fact]
    public void A_colour_is_mixed_beside_its_row()
    {
        var tuning = new Tuning();
        using var show = Open(tuning);

        Find.Named("Patch")!.Need<Button>().Clicked.Run();
        show.Step(2);
        Find.Named("Green")!.Need<Slider>().Value = 0;

        // The hat starts white, and taking out green alone leaves red and blue at 1.
        Assert.Equal(new Rgba(1, 0, 1), tuning.player.hat);
    }

    static void Write(string row, string text) => Find.Named(row)!.Need<TextField>().Text = text;

    Rehearsal Open(Tuning tuning)
    {
        var show = new Rehearsal(stateFolder: folder.Path);
        new StageObject("Panel").Add(new VariablesDebugger("Tuning", tuning));
        show.Step(2);
        return show;
    }

    public sealed class Tuning
    {
        [Category("Speed"), Range(1, 5)]
        public int lives { get; set; } = 1;

        public bool isQuick { get; set; }

        public List<int> values { get; set; } = [1, 2];

        public Player player { get; set; } = new();
    }

    public sealed class Player
    {
        public float maxSpeed { get; set; } = 1.5f;

        public Rgba hat { get; set; } = Rgba.White;
    }
}
