/*
 * Gathers the timings, distances, sorting orders and colours that the bots' behaviour reads, so
 * that the search can be tuned without touching its logic. Each new record starts from the
 * defaults given here. An object initialiser or a with-expression overrides single values, and
 * after that only the two flow index properties can still change. Bot reads it as Config at the
 * moment a slide, hint or hiding move begins, so a value shapes the moves that start after it is
 * read.
 */
using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>The tuning of the bot search, in units and seconds.</summary>
public sealed record BotConfig
{
    // Switches for developers.
    public bool generateAllHidden { get; init; }
    /// <summary>
    /// Without an initialiser each switch in this group starts false and flowIndex at 0, so a plain
    /// new record has them all off.
    /// </summary>
    public bool generateAllPlain { get; init; }
    public bool makeThemAllTransparent { get; init; }
    public bool alwaysRevealOnly { get; init; }
    public bool testRejection { get; init; }
    public bool enableHammockShortcut { get; init; }
    public bool enablePuzzleBotIntro { get; init; }
    public bool hammcokInitPuzzleBot { get; init; }
    public bool showPuzzleBot { get; init; }
    public bool testForceCompletion { get; init; }
    /// <summary>
    /// This and flowIndex have a setter, so a change reaches all who hold the same record. Both
    /// count in the record's equality and hash code, so don't change them while it serves as a key.
    /// </summary>
    public bool forceFlowIndex { get; set; }
    public int flowIndex { get; set; }
    public bool testFirstScreen { get; init; }

    // Sorting orders. Those of an offer lie above all scenery, so that none has to be pushed back.
    public int botSoOnJumpStart { get; init; } = 900;
    public int botPuzzleSoOnInit { get; init; } = 900;
    public int darkOverlaySoOnBotTap { get; init; } = 1000;
    public int darkOverlaySoOnPuzzleBotTap { get; init; } = 1000;
    public int darkOverlaySoEnvi { get; init; } = 1000;
    /// <summary>
    /// The orders form a stack: overlays at 1000, a rejected option at 1005, the tapped bot at
    /// 1010, options on a tap at 1020. Keep that sequence when moving any one of them.
    /// </summary>
    public int botSoOnTap { get; init; } = 1010;
    public int botPuzzleSoOptionOnTap { get; init; } = 1020;
    public int botPuzzleSoOptionOnRejection { get; init; } = 1005;

    // Hiding.
    public int initialGenerationCount { get; init; } = 6;
    public Template botToInit { get; init; } = Bot.Template;
    public Template puzzleBotToInit { get; init; } = Bot.PuzzleTemplate;
    public Template collectedBotToInit { get; init; } = MACollectableBot.Template;
    public Template collectedPuzzleBotToInit { get; init; } = MACollectableBot.PuzzleTemplate;
    public Vector2 objectSizeToHide { get; init; } = new(.5f, .4f);
    public int OpenAirTapCount { get; init; } = 3;
    public float openAirDistance { get; init; } = 2.5f;
    public int failAttemptForOpenArea { get; init; } = 10;
    /// <summary>
    /// A bot without a hideout that vanishes sinks to Max at most: from y -2 it moves to -3.7,
    /// while from -4 it stays at its height.
    /// </summary>
    public MinMax openAirAreaHeight { get; init; } = new(-4.3f, -3.7f);
    /// <summary>
    /// Also the time of the way back into cover. A bot that is already more than .35 out first
    /// ducks for half of it, .175 s, and then takes the full .35 s to come out.
    /// </summary>
    public float moveToPeekDuration { get; init; } = .35f;
    /// <summary>
    /// Counted from the end of the peek animation, so the bot is in sight for longer than this.
    /// </summary>
    public float peekDuration { get; init; } = 1;
    public float moveToRevealDuration { get; init; } = .35f;
    /// <summary>
    /// Drawn anew for each reveal. Only a bot whose state is still HIDDEN slides back afterwards.
    /// </summary>
    public MinMax revealDuration { get; init; } = new(3, 4);
    /// <summary>
    /// Serves both directions: ducking or shrinking away for another bot's collection, and coming
    /// back after it.
    /// </summary>
    public float hideOtherBotsDuration { get; init; } = .5f;

    /// <summary>So often a hidden bot gives itself away.</summary>
    public MinMax glimpseInterval { get; init; } = new(2.5f, 4);

    // Hops. One takes its distance, divided by the factor and by a speed.
    public MinMax speed { get; init; } = new(1, 1.3f);
    public MinMax speedForRunningBot { get; init; } = new(1, 1.2f);
    /// <summary>
    /// By the rule above, a hop of 12 units at speed 1 takes 12 / 6 / 1 = 2 s, so a larger factor
    /// makes hops quicker.
    /// </summary>
    public float distanceFactor { get; init; } = 6;
    public float moveEffectDuration { get; init; } = .12f;
    public Ease ease { get; init; } = Ease.Linear;
    public int segments { get; init; } = 50;
    public MinMax curveHeight { get; init; } = new(5, 7);
    public float flatCurveDistance { get; init; } = 20;
    public float flatCurveHeight { get; init; } = 4;

    // The offer.
    public float timeToMoveBotTowardsCam { get; init; } = 1;
    public float moveToCenterDuration { get; init; } = .65f;
    public float rotateToZeroDuration { get; init; } = .3f;
    public float posYFromCenter { get; init; } = 2;
    public float zoomCameraBy { get; init; } = -2;
    public float zoomCameraByPuzzleBot { get; init; } = -2;
    public float waitBeforeIconComesOut { get; init; } = .9f;
    /// <summary>
    /// The text is converted to a colour when the record is built, so the compiler doesn't notice a
    /// mistyped one.
    /// </summary>
    public Rgba darkOverlayColor { get; init; } = "#2A2A4C";
    public float darkOverlayFadeTo { get; init; } = .75f;
    public float optionsFlyOutDuration { get; init; } = .5f;
    public float cameraZoomOptionsFlyOut { get; init; } = .2f;
    public float cameraMoveUpOptionsFlyOut { get; init; } = 1;
    /// <summary>
    /// Differs from optionsFlyOutDuration only in its first letter, yet is a separate property:
    /// changing one leaves the other at .5.
    /// </summary>
    public float OptionsFlyOutDuration { get; init; } = .5f;
    public float OptionsCenterOnAntennaDuration { get; init; } = .7f;
    public float DelayAfterOptionsCenteredOnAntenna { get; init; } = .2f;
    public Rgba TransitionColor { get; init; } = "#F3B03E";
    public float durationToFade { get; init; } = .5f;
    public float durationToFadeIn { get; init; } = .5f;

    // The flight into a pouch.
    public float curveDramaForPouch { get; init; } = 1.5f;
    public MinMax speedForPouch { get; init; } = new(1, 1.3f);
    public Ease easeForPouch { get; init; } = Ease.InOutSine;
    public bool isEffectEnabledPouch { get; init; }
    public float moveEffectDistancePouch { get; init; } = -.5f;
    public float moveEffectDurationPouch { get; init; } = .15f;
    public bool isRandomCurveForPouch { get; init; } = true;
    public bool isCurveForPouchXOnly { get; init; }
    public bool isCurveForPouchYOnly { get; init; }
    public bool isCurveForPouchXY { get; init; } = true;
    public float curveControlPointFactor { get; init; } = 2;
    /// <summary>
    /// A share of the path from 0 to 1, in spite of the name, and smaller than the particle's .9.
    /// </summary>
    public float pathPercentageToChangeOrder { get; init; } = .7f;
    public float pathPercentageForParticle { get; init; } = .9f;

    // Hints, and the answer of tapped scenery.
    public float idleTime { get; init; } = 5;
    public float idleTimeRepeat { get; init; } = 5;
    public float runningBotIdleTimeRepeat { get; init; } = 5;
    public float shakeDuration { get; init; } = .5f;
    public float shakeStrength { get; init; } = .12f;
    public int shakeVibrato { get; init; } = 8;
    public float shakeRandomness { get; init; } = 30;

    // The puzzle bot's entrance.
    public float positionY { get; init; } = 7;
    public float positionX { get; init; } = 10;
    public float botMoveDuration { get; init; } = 2;
}
