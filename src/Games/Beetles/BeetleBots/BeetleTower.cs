namespace Corvanta.Games.Beetles.BeetleBotsGame;

/// <summary>Whoever has landed stands on the heads of the others. The higher they are, the more they sway.</summary>
sealed class BeetleTower : Component
{
    const float Size = 0.5f;
    const float Storey = 0.93f;
    const float SwayOfStorey = 0.03f;
    const float SwaySpeed = 2.1f;
    const float Toppling = 0.24f;

    readonly List<BeetleBot> bots = [];
    float swaying;
    float leaning;

    /// <summary>The landing place throws it up there, and all give way under it.</summary>
    public void Take(BeetleBot bot)
    {
        const float seconds = 1;
        const float height = 1.8f;
        var (from, storey) = (bot.Object.Position.AsVector2(), bots.Count);
        bot.ScaleTo(Size, seconds);
        bot.Play("joy");
        Tween
            .Over(bot, seconds, Fly)
            .Eased(Ease.Linear)
            .Then(() =>
            {
                bots.Add(bot);
                StartRoutine(GiveWay());
            });

        void Fly(float share)
        {
            var way = Vector2.Lerp(from, PlaceOf(storey).Place, share);
            bot.Object.Position = new Vector3(way.X, way.Y + 4 * height * share * (1 - share), bot.Object.Position.Z);
        }
    }

    /// <summary>Whoever is touched hops, with all that stand on it; on the ground, alone.</summary>
    public void Hop(BeetleBot bot)
    {
        bot.Play("hop");
        foreach (var above in bots.SkipWhile(other => other != bot).Skip(1))
            above.Play("hop");
    }

    /// <summary>It leans further and further, until nobody can stand any more.</summary>
    public Beat Topple()
    {
        bots.ForEach(bot => bot.Play("wonder"));
        return Tween.Over(this, 1.3f, share => leaning = Toppling * share).Eased(Ease.InQuad).Then(bots.Clear);
    }

    protected override void Update()
    {
        swaying += (SwayOfStorey * bots.Count - swaying) * Math.Min(1, 2 * Clock.Delta);
        foreach (var (storey, bot) in bots.Index())
        {
            var (place, angle) = PlaceOf(storey);
            bot.Object.Position = new Vector3(place, bot.Object.Position.Z);
            bot.Object.LocalAngle = angle;
        }
    }

    (Vector2 Place, float Angle) PlaceOf(int storey)
    {
        var sway = swaying * MathF.Sin(SwaySpeed * (float)Clock.Time) - leaning;
        var place = Airfield.Tower + new Vector2(sway * storey * (1 + leaning * storey), Storey * storey);
        return (place, -sway * 60);
    }

    Story GiveWay()
    {
        BeetleBotAudioDB.Pop.Play();
        foreach (var bot in Enumerable.Reverse(bots).ToList())
        {
            bot.Play("land");
            yield return Wait.Seconds(0.07f);
        }
    }
}
