namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The game's timing in seconds, its colours, and the levels that the curriculum has brought.</summary>
sealed partial record Configuration : LetterColours
{
    public float delayBeforeStart = 0.3f;
    public float delayBeforeDoorOpen = 0.15f;
    public float delayAfterLetterSound = 0.2f;
    public float timeWordAppear = 0.45f;
    public float CurriculumMoveTogetherTime = 0.3f;
    public float CurriculumScaleTime = 0.3f;
    public float delayAfterLastDoorComplete = 1;
    public float objectSmallScale = 0.9f;

    public float delayBeforeTracing = 0.6f;
    public float timeTraceGuideScale = 0.25f;
    public float maxTraceTime = 3;
    public float timeLetterAppear = 0.8f;
    public float delayDoorOpen = 0.6f;
    public float delayBeforeVictory = 0.5f;
    public float traceDoorClosingDelay = 0.3f;
    public float doorSmallScale = 1;

    public float CameraPanTime = 1;
    public float DelayBetweenDotsAppearing = 0.03f;
    public float delayBeforeCartOpens = 0.1f;
    public float DelayBetweenMathPrefabAudio = 0.2f;
    public float DelayBeforeCameraZoomOut = 1;
    public float delayBeforeCameraMovesRight = 0.5f;
    public float DelayBeforeTrainMoves = 1.5f;
    public float endingParallaxSpeed = 4;

    /// <summary>In units a second: slow enough to see every wagon go by.</summary>
    public float TrainMoveSpeed = 7.4f;

    public Rgba objectInsideColor = Colour.Plum;
    public Rgba colorTraceRidav = Colour.Coral;
    public Rgba tracingOutlineColor = Colour.Marigold;

    /// <summary>The letter's colour at each place of the row. A place without one has <see cref="TextNormalColor"/>.</summary>
    public Rgba[] colorLetterDoor { get; set; } = [];

    /// <summary>Lines the tracing door. Without one, its warm light is seen.</summary>
    public Rgba? doorInsideAfterColor { get; set; }

    public enum TweenId
    {
        General,
        Guide,
    }

    /// <summary>The record of the game that is open.</summary>
    public static Configuration? C => GameController.Instance?.Configuration;
}
