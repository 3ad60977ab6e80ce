namespace Corvanta.Games.Runners.JumpRun;

/// <summary>On the leprechaun's own hat stands another one for each coin that he has found. They sway as he runs.</summary>
sealed class Hats
{
    const float Crown = 0.66f;
    const float Shrinking = 0.83f;

    readonly List<(SpriteRenderer Paper, Springy Spring)> hats = [];

    /// <summary>A new one pops out of the highest.</summary>
    public void GrowOn(StageObject ownHat)
    {
        var below = hats is [.., var (highest, _)] ? highest.Object : ownHat;
        var spring = new Springy();
        var hat = new SpriteRenderer(RainbowMeadow.Look.Hat) { Order = Runner.Order + 1 + hats.Count };
        below.Put("Hat", hat, new Vector2(0, Crown)).With(spring).Object.LocalScale = default;
        hat.ScaleTo(Shrinking, 0.5f).Eased(Ease.OutBack);
        hats.Add((hat, spring));
        foreach (var each in hats)
            each.Spring.Nudge(hats.Count % 2 == 0 ? 34 : -34);
    }

    /// <summary>They leap onto the grass, and dance there by themselves.</summary>
    public Story Leave()
    {
        const float seconds = 0.9f;
        for (var i = hats.Count - 1; i >= 0; i--)
        {
            var hat = hats[i].Paper;
            hat.Object.SetParent(null);
            hat.ScaleTo(0.9f, seconds);
            var place = new Vector2(-6.6f + 13.2f * (i + 0.5f) / hats.Count, Course.Ground - 0.7f);
            hat.JumpTo(place, 2.6f, seconds)
                .Eased(Ease.Linear)
                .Then(() => hat.MoveBy(new Vector2(0, 0.5f), 0.22f).Eased(Ease.OutQuad).ThereAndBack().Forever());
            yield return Wait.Seconds(0.13f);
        }
        yield return Wait.Seconds(seconds);
    }
}
