/*
 * Checks extension methods for animators, call lists, sprites and textures. Scaling takes time, so
 * its test plays the show and looks at the middle and the end. The waits and the copied pictures
 * are checked at once, without playing.
 */
namespace Corvanta.Attic.Tests;

public sealed class ExtensionTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void An_animated_thing_swells_about_its_own_place_and_is_put_back_among_its_siblings()
    {
        var parent = new StageObject("parent") { Position = new(1, 0, 0) };
        // The clip holds the frog at (2, 1) throughout, so the scaling has to work while the
        // animation sets the position. With the parent at x 1 that is (3, 1, 0) on the stage.
        var still = new KeyedClip("Idle").Move((0, new Vector2(2, 1)), (1, new Vector2(2, 1))).Looping();
        var animator = parent.Put("frog", new Animator(StateChart.Of(still)), new(2, 1));
        // A later sibling, which would show if the frog came back in the wrong place.
        _ = new StageObject("in front", parent);
        var mayShrink = false;

        var swelling = animator.Scale(2, 0.5f, reverseScale: true, reverseScaleWaitCondition: () => mayShrink);
        // Twice the growing time of 0.5, so a scale of 2 means that it waits for mayShrink.
        show.Play(1);
        Assert.Equal((new Vector3(3, 1, 0), 2), (animator.Object.Position, animator.Object.Scale.X));

        mayShrink = true;
        show.PlayUntil(() => swelling.IsOver);
        Assert.Equal(["frog", "in front"], parent.Children.Select(child => child.Name));
        Assert.Equal((new Vector3(3, 1, 0), 1), (animator.Object.Position, animator.Object.Scale.X));
    }

    [Fact]
    public void A_wait_hears_what_its_own_callback_sets_off()
    {
        var (now, later) = (new CallList(), new CallList());

        // The wait must be listening before its callback runs, or it would miss this run and stay
        // open.
        Assert.True(now.Wait(() => now.Run()).IsOver);
        Assert.False(later.Wait().IsOver);
    }

    [Fact]
    public void Grey_copies_and_silhouettes_keep_the_alpha()
    {
        using var texture = new Texture(2, 1) { [0, 0] = new(0.2f, 0.4f, 0.6f, 0.5f), [1, 0] = new(1, 1, 1, 0) };
        using var grey = Sprite.Of(texture).Grayscale()!.Texture!;
        using var shape = texture.CreateSilhouette();
        // The usual luma weights give 0.299 * 0.2 + 0.587 * 0.4 + 0.114 * 0.6, about 0.363. A
        // plain mean would be 0.4 and fail.
        Assert.Equal(0.362f, grey[0, 0].B, 0.01f);
        Assert.Equal(("#FFFFFF80", Rgba.Clear, Rgba.Clear), (shape[0, 0].ToHtml(), shape[1, 0], grey[1, 0]));
    }
}
