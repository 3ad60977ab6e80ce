using Zadarid.GameData.EyeRobot;

namespace Corvanta.EyeRobot
{
    /// <summary>Calls a child to rest its eyes after some minutes of play.</summary>
    public interface IEyeRobotService
    {
        event Action? EyeRobotSceneShown;

        event Action? EyeRobotSceneHidden;

        /// <summary>A break would disturb nothing now. Meanwhile the time goes on in any case.</summary>
        bool AllowEyeRobot { get; set; }
    }
}

namespace Corvanta.EyeRobot.Impl
{
    /// <inheritdoc cref="IEyeRobotService"/>
    public sealed class EyeRobotService : ModuleComponent<IEyeRobotService>, IEyeRobotService
    {
        float _timePassed;
        int _pressesBefore = -1;
        bool _isPlaying;

        public event Action? EyeRobotSceneShown;

        public event Action? EyeRobotSceneHidden;

        /// <summary>Seconds between two breaks, also of a pause.</summary>
        public float MaxGameplayTime { get; set; } = 300;

        public bool AllowEyeRobot { get; set; }

        // A grown-up can switch the breaks off for each child.
        static bool IsWanted =>
            ModuleRegistry.Instance.GetModule<IGameDataService>().GetGameData<EyeRobotData>().Status;

        // Whoever has come to say something says it first. And who has gone since the last break rests its eyes elsewhere.
        bool IsTheMoment => ITimeOutHost.IsQuiet && !Ducking.IsAnyoneHeard() && Input.Presses != _pressesBefore;

        /// <summary>There is one, from the first world on.</summary>
        public static IEyeRobotService Find() =>
            ModuleRegistry.Instance.GetModuleOrNull<IEyeRobotService>()
            ?? new StageObject("Eye robot").Add(new EyeRobotService());

        protected override void Update()
        {
            if (_isPlaying)
                return;
            _timePassed += Clock.UnscaledDelta;
            if (AllowEyeRobot && _timePassed > MaxGameplayTime && IsTheMoment && IsWanted)
                StartRoutine(StartEyeRobot());
        }

        Story StartEyeRobot()
        {
            Log.Info("EyeRobotService.StartEyeRobot");
            _isPlaying = true;
            Guard.Raise(EyeRobotSceneShown, this);
            var robot = Object.Put("Break", new EyeRobotNew());
            yield return Wait.For(robot.StartEyeRobot());
            robot.Object.Destroy();
            Guard.Raise(EyeRobotSceneHidden, this);
            (_timePassed, _isPlaying, _pressesBefore) = (0, false, Input.Presses);
        }
    }
}
