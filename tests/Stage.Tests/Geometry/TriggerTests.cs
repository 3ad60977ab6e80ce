/*
 * Checks which objects are told that they met, stayed with or left each other, and in what order.
 * Sensors write into the one diary while the Rehearsal plays, and the test compares its lines at
 * the end. Trigger makes a gate two units wide, and Card.At makes a solid card of the same size.
 */
namespace Corvanta.Stage.Tests;

public sealed class TriggerTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly List<string> diary = [];

    public void Dispose() => show.Dispose();

    [Fact]
    public void Both_sides_hear_of_a_tween_that_passes_through()
    {
        Trigger("gate").Add(new Sensor(diary));
        var ball = Card.At("ball", x: -5).Add(new Sensor(diary));

        ball.Object.MoveXTo(5, 1);
        show.Play(1);

        string[] told = ["gate met ball", "ball met gate", "gate with ball", "ball with gate"];
        // Stays repeat, so Distinct keeps the first of each line and the order. The count of four
        // then proves that each side met and left just once.
        Assert.Equal([.. told, "gate left ball", "ball left gate"], diary.Distinct());
        Assert.Equal(4, diary.Count(line => !line.Contains("with")));
    }

    [Fact]
    public void Switching_and_destroying_count_as_coming_and_going()
    {
        Trigger("gate").Add(new Sensor(diary) { NotesStays = false });
        var ball = Card.At("ball").Need<Collider>();

        foreach (
            var change in new Action[] { () => ball.Enabled = false, () => ball.Enabled = true, ball.Object.Destroy }
        )
        {
            // Each change follows two steps, which let the state before it be told. The steps
            // after the loop do the same for the destruction.
            show.Step(2);
            change();
        }
        show.Step(2);

        Assert.Equal(["gate met ball", "gate left ball", "gate met ball", "gate left ball"], diary);
    }

    [Fact]
    public void What_one_mouth_has_eaten_the_next_never_meets()
    {
        // The food spans 0.5 to 2.5 and overlaps both mouths, at -1 to 1 and 2 to 4. Destroyed on
        // the first meeting, it must not reach the second, yet the first still hears it leave.
        Trigger("first").Add(new Sensor(diary) { WhenEntered = food => food.Object.Destroy() });
        Trigger("second", x: 3).Add(new Sensor(diary));
        Card.At("food", x: 1.5f);

        show.Play(1);

        Assert.Equal(["first met food", "first left food"], diary);
    }

    [Theory]
    [InlineData("nothing", true)]
    [InlineData("no trigger", false)]
    [InlineData("layers", false)]
    [InlineData("both fixed", false)]
    [InlineData("one body", false)]
    public void A_body_hears_for_its_parts_unless_something_keeps_them_apart(string apart, bool meets)
    {
        var frog = new StageObject("frog").Add(new Body(BodyKind.Fixed)).Object;
        frog.Add(new Sensor(diary) { NotesStays = false });
        // The tongue is the trigger, but the sensor sits on the frog, whose body hears for it.
        // Each other case takes away one condition for a meeting.
        Card.At("tongue", parent: frog).Need<Collider>().IsTrigger = apart != "no trigger";
        var fly = Card.At("fly", parent: apart == "one body" ? frog : null);
        fly.Layer = 4;
        // Called in every case, so the pair of layers is also set back to meeting when it is not
        // under test.
        Geometry.Ignore(4, 0, ignored: apart == "layers");
        if (apart == "both fixed")
            fly.Add(new Body(BodyKind.Fixed));

        show.Play(1);

        Assert.Equal(meets ? ["frog met fly"] : [], diary);
    }

    static StageObject Trigger(string name, float x = 0) =>
        new StageObject(name) { Position = new Vector3(x, 0, 0) }
            .Add(new BoxCollider(2, 2) { IsTrigger = true })
            .Object;
}
