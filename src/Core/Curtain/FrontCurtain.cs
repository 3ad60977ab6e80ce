/*
 * Draws the curtain from a single number, Opening, which runs from 0 for closed to 1 for open.
 * Build makes the pleats, pelmet and sign once, and Arrange works out the whole pose from Opening
 * and the clock. The one curtain is kept in State and made by Hang when Instance is first read;
 * IsOpen only looks, and counts a curtain that was never made as open.
 */
using Corvanta.Look.Screens;

namespace Corvanta.Core;

/// <summary>The theatre's own curtain, in front of every scene. Its pleats slide over each other into the wings.</summary>
public sealed class FrontCurtain : Cover
{
    const int PleatsASide = 9;
    const float ClosingSeconds = 0.3f;
    const float PelmetRise = 260;
    const float SignRise = 900;

    static readonly SoundClip closing = SoundClip.At("Effects/curtain-close.ogg");
    static readonly SoundClip opening = SoundClip.At("Effects/curtain-open.ogg");

    readonly List<(StageObject Pleat, int Side, int Place)> pleats = [];
    StageObject cloth = null!;
    StageObject pelmet = null!;
    StageObject sign = null!;
    HoppingFriends friends = null!;

    FrontCurtain()
        : base(closing, opening) { }

    /// <summary>What it wants loaded before it is made.</summary>
    public static IEnumerable<Asset> Needs => [CurtainParts.Sheet, closing, opening];

    /// <summary>Made, open, when it is first asked for.</summary>
    public static FrontCurtain Instance => Theatre.Keep<State>().Curtain ??= Hang();

    /// <summary>Nothing of it is in the way.</summary>
    public static bool IsOpen => Theatre.Keep<State>().Curtain is null or { Opening: 1, IsClosing: false };

    /// <summary>
    /// The opening is paced by game time, while Arrange sways the cloth by unscaled time, so the
    /// swaying goes on when game time stands still.
    /// </summary>
    protected override float OpeningDelta => Clock.Delta;

    /// <summary>Closed at once, with the game's name before it.</summary>
    public void BeginClosed()
    {
        // Needed each time, because Arrange puts the sign off once the curtain is fully open and
        // never on again. A later Close therefore shows none.
        sign.IsOn = true;
        Shut();
    }

    public Beat Close() => Close(ClosingSeconds);

    protected override void Arrange()
    {
        const float middle = Screen.Width / 2f;
        const float step = middle / PleatsASide;
        cloth.IsOn = Opening < 1;
        sign.IsOn &= cloth.IsOn;
        if (!cloth.IsOn)
            return;
        var time = (float)Clock.UnscaledTime;
        var drawn = (1 - MathF.Cos(MathF.PI * Opening)) / 2;
        // The hem comes late, whichever way the cord pulls.
        var trailing = MathF.Sin(MathF.PI * Opening) * (IsLeaving ? 1 : -1);
        foreach (var (pleat, side, place) in pleats)
        {
            var nearMiddle = 1 - (float)place / PleatsASide;
            // Closed, the pleats stand one step apart, the first half a step from the middle.
            // Open, those of a side all meet one pleat's width beyond the edge.
            var x = float.Lerp((place + 0.5f) * step, middle + CurtainParts.PleatWidth, drawn);
            pleat.LocalPosition = new Vector3(middle + side * x, Screen.Height, 0);
            // The lean is strongest halfway, where trailing is 1 or -1: 4 degrees for the
            // innermost pleat, about 0.44 for the outermost. At both ends it is 0.
            pleat.LocalAngle = 0.25f * MathF.Sin(1.6f * time + 0.7f * side * place) - 4 * side * trailing * nearMiddle;
        }
        var flown = Opening * Opening * (2.7f * Opening - 1.7f);
        // The curve is below 0 until Opening passes about 0.63; Math.Max holds the pelmet still
        // until then.
        pelmet.LocalPosition = new Vector3(0, Screen.Height + PelmetRise * Math.Max(0, flown), 0);
        var lifted = Math.Min(1, 1.6f * Opening);
        // The same curve without the limit: the sign first dips by about 90, then flies up, and is
        // gone at an Opening of 0.625.
        sign.LocalPosition = new Vector3(
            middle,
            Screen.Height + SignRise * lifted * lifted * (2.7f * lifted - 1.7f),
            0
        );
        sign.LocalAngle = 1.2f * MathF.Sin(1.9f * time);
        friends.Play(time);
    }

    static FrontCurtain Hang()
    {
        var curtain = new FrontCurtain();
        StageObject.Assemble("Curtain", null, made => made.Add(curtain).Build());
        return curtain;
    }

    void Build()
    {
        Object.Survive();
        Object.Hold(CurtainParts.Sheet);
        cloth = new StageObject("Cloth", Object);
        for (var place = 0; place < PleatsASide; place++)
            foreach (var side in (int[])[-1, 1])
                pleats.Add((Piece(cloth, CurtainParts.Pleat(place)).Object, side, place));
        sign = new StageObject("Sign", cloth);
        friends = new HoppingFriends(new StageObject("Friends", sign));
        friends.Row.LocalPosition = new Vector3(0, -CurtainParts.SignTop, 0);
        Piece(sign, CurtainParts.Sign);
        pelmet = Piece(cloth, CurtainParts.Pelmet).Object;
        // Comes last because Arrange touches the sign, the pelmet and the friends.
        Arrange();
    }

    sealed class State
    {
        public FrontCurtain? Curtain { get; set; }
    }
}
