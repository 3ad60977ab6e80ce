/*
 * Shows one dream at a time, a picture or a sum, by growing the cloud, holding it and shrinking it
 * again in a routine.
 */
namespace Corvanta.Games.Town.Shop;

/// <summary>What the dog dreams of, in a cloud above its head.</summary>
sealed class Wish : Component
{
    const float Seconds = 4.5f;

    readonly SpriteRenderer dream = new(ShopScenery.Thought) { Order = ShopScenery.OnPaper };
    Routine? dreaming;

    public Beat Show(string kind) =>
        Show(new SpriteRenderer(GoodsPaper.PictureOf(kind)) { Order = ShopScenery.OnPaper + 1 }, new(0, -0.5f));

    public Beat ShowSum(string money) =>
        Show(new TextRenderer(money, 0.9f) { Order = ShopScenery.OnPaper + 1, Colour = Colour.Ink }, Vector2.Zero);

    protected override void OnCreated()
    {
        Object.Add(dream);
        Object.LocalScale = new Vector3(0.01f, 0.01f, 1);
    }

    Beat Show(Renderer wanted, Vector2 place)
    {
        // Otherwise the earlier routine would go on and shrink the new dream too soon.
        dreaming?.Stop();
        dreaming = StartRoutine(Dream(wanted, place));
        // The caller waits only 1.5 seconds, while the dream lives on for about 5.
        return Wait.Seconds(1.5f);
    }

    Story Dream(Renderer wanted, Vector2 place)
    {
        // The last content stays in the shrunken cloud until it is replaced here.
        Object.Child("Dream")?.Destroy();
        Object.Put("Dream", wanted, place).Sized(1.2f);
        ShopSounds.PopUp.Play();
        yield return this.ScaleTo(1, 0.35f).Eased(Ease.OutBack);
        yield return Wait.Seconds(Seconds);
        ShopSounds.ZodeDown.Play();
        yield return this.ScaleTo(0.01f, 0.25f).Eased(Ease.InBack);
    }
}
