/*
 * Brings a castle to life as bells are hung in it. OnCreated places two eyes at the banner and two
 * feet inside the walls; Wake compares the new number of bells with the highest so far and brings
 * out the eyes at one and the feet at two. With the first bell it also starts Blink, an endless
 * routine that reads IsAsleep on every round.
 */
namespace Corvanta.Games.Castle.BellsGame;

/// <summary>Bells wake a castle: with the first it opens its eyes above the banner, with the second it stretches its feet.</summary>
sealed class CastleBody(int castle, int order) : Component
{
    const float EyeGap = 1.02f;
    const float EyesBehindBanner = 0.1f;
    const float EyesOut = 1.03f;
    const float FootGap = 1.15f;
    const float FeetInside = 0.5f;
    const float FeetOut = -0.08f;

    readonly SpriteRenderer[] eyes = [new(Castles.Eye("shut")), new(Castles.Eye("shut"))];
    readonly SpriteRenderer[] feet = [new(Castles.Foot), new(Castles.Foot)];
    int bells;

    public bool IsAsleep { get; set; }

    /// <summary>So many bells hang in it now. What is awake stays awake.</summary>
    public void Wake(int with)
    {
        if (bells < 1 && with >= 1)
        {
            BellsAudioDB.General_Popup.Play();
            foreach (var eye in eyes)
                eye.MoveYTo(Castles.Banner.Y + EyesOut, 0.5f, local: true).Eased(Ease.OutBack);
            StartRoutine(Blink());
        }
        // Not an else: going straight from 0 to 2 bells runs both blocks.
        if (bells < 2 && with >= 2)
        {
            BellsAudioDB.General_Popup.Play();
            foreach (var foot in feet)
                foot.MoveYTo(FeetOut, 0.4f, local: true).Eased(Ease.OutBack);
        }
        // The count never falls, so Wake(1) after Wake(2) brings nothing out again, yet it still
        // stamps because bells stays 2.
        bells = Math.Max(bells, with);
        if (bells >= 2)
            Stamp();
    }

    /// <summary>One foot after the other.</summary>
    public void Stamp()
    {
        foreach (var (i, foot) in feet.Index())
            foot.TurnTo(i == 0 ? 24 : -24, 0.14f).Eased(Ease.OutQuad).ThereAndBack().After(0.2f * i);
    }

    protected override void OnCreated()
    {
        foreach (var (i, side) in new[] { -1, 1 }.Index())
        {
            eyes[i].Order = order + 3;
            eyes[i].Colour = Castles.WallOf(castle);
            Object.Put("Eye", eyes[i], new Vector2(side * EyeGap, Castles.Banner.Y + EyesBehindBanner));
            feet[i].Order = order - 1;
            // A side of -1 mirrors the left foot, so one drawing serves both.
            Object.Put("Foot", feet[i], new Vector2(side * FootGap, FeetInside)).Object.LocalScale = new Vector3(
                side,
                1,
                1
            );
        }
    }

    Story Blink()
    {
        yield return Wait.Seconds(0.4f);
        while (true)
        {
            // IsAsleep is read only here, so a change can take about 3.5 s to show (3.4 + 0.14).
            Look(IsAsleep ? "shut" : "open");
            yield return Wait.Seconds(Chance.Range(1.6f, 3.4f));
            Look("shut");
            yield return Wait.Seconds(0.14f);
        }
    }

    void Look(string mood)
    {
        foreach (var eye in eyes)
            eye.Sprite = Castles.Eye(mood);
    }
}
