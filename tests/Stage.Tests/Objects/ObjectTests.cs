namespace Corvanta.Stage.Tests;

public sealed class ObjectTests
{
    [Fact]
    public void A_copy_is_created_inside_the_call_and_starts_where_its_creator_put_it()
    {
        using var show = new Rehearsal();
        Vector3? startedAt = null;
        var ball = new Template(
            "Ball",
            made => made.Add(new Probe("ball") { WhenStarted = it => startedAt = it.Object.Position })
        );

        var copy = ball.Copy();
        Assert.Equal(["ball created", "ball enabled"], copy.Need<Probe>().Diary);
        copy.Position = new Vector3(3, 2, 1);
        show.Step();

        Assert.Equal(new Vector3(3, 2, 1), startedAt);
        Assert.Same(copy, Find.Named("Ball(Clone)"));
    }

    [Fact]
    public void Destroyed_children_are_gone_at_once_and_hear_of_it_at_the_end_of_the_frame()
    {
        using var show = new Rehearsal();
        var row = new StageObject("row");
        Probe[] old = [row.Put("a", new Probe("a")), row.Put("b", new Probe("b"))];

        foreach (var child in row.Children)
            child.Destroy();
        foreach (var name in "xyz")
            _ = new StageObject($"{name}", row);

        Assert.Equal(3, row.ChildCount);
        Assert.All(old, probe => Assert.Null(probe.OrNone()));
        Assert.Null(Find.First<Probe>(includeInactive: true));
        Assert.Equal("a disabled", old[0].Diary[^1]);
        show.Step();
        Assert.Equal(["a created", "a enabled", "a disabled", "a destroyed"], old[0].Diary);
    }

    [Fact]
    public void An_object_switched_off_by_a_creation_hook_never_starts_until_it_is_switched_on()
    {
        using var show = new Rehearsal();
        var shy = new Probe("shy");
        show.Write(
            "Pond",
            () =>
            {
                new StageObject("boss").Add(new Probe { WhenCreated = _ => shy.Object.IsOn = false });
                new StageObject("lily pad").Put("shy frog", shy);
            }
        );
        show.Open("Pond");

        Assert.Empty(shy.Diary);
        Assert.Null(Find.Named("lily pad/shy frog"));
        Find.Named("/lily pad/shy frog", includeInactive: true)!.IsOn = true;
        show.Step();
        Assert.Equal(["shy created", "shy enabled", "shy first frame", "shy update"], shy.Diary);
    }

    [Fact]
    public void A_failing_hook_is_logged_with_its_path_and_ends_only_itself()
    {
        using var show = new Rehearsal();
        new StageObject("pond").Put(
            "frog",
            new Probe { WhenUpdated = _ => throw new InvalidOperationException("splash") }
        );
        var next = Probe.OnStage("next");

        show.Step();

        Assert.EndsWith(
            "pond/frog (Probe): InvalidOperationException: splash",
            Assert.Single(show.Take(Severity.Error))
        );
        Assert.Equal("next update", next.Diary[^1]);
    }

    [Fact]
    public void An_error_that_nobody_expected_fails_the_rehearsal()
    {
        var show = new Rehearsal();
        Log.Error("torn");
        Assert.Contains("torn", Assert.Throws<InvalidOperationException>(show.Dispose).Message);
    }

    [Theory]
    [InlineData(2, 2, 30)]
    [InlineData(-1, 1, 0)]
    [InlineData(-2, 2, 75)]
    public void A_new_parent_leaves_the_world_place_as_it_was(float scaleX, float scaleY, float turn)
    {
        using var show = new Rehearsal();
        var parent = new StageObject("cart")
        {
            Position = new(4, -1, 2),
            LocalScale = new(scaleX, scaleY, 1),
            Angle = turn,
        };
        var child = new StageObject("frog") { Position = new(1, 2, 3), Angle = 20 };
        var nose = child.ToWorld(new Vector3(1, 0.5f, 0));

        child.SetParent(parent);
        Assert.Equal(0, Vector3.Distance(nose, child.ToWorld(new Vector3(1, 0.5f, 0))), 4);
        Assert.Equal(20, child.Angle, 3);

        parent.Position += Vector3.UnitX;
        Assert.Equal(0, Vector3.Distance(new Vector3(2, 2, 3), child.Position), 4);
    }
}
