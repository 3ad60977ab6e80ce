using Corvanta.LoadingScreens;
using Corvanta.Look.Widgets;
using static Corvanta.Games.Town.WordPop.GameConstantsRevoVer;

namespace Corvanta.Games.Town.WordPop;

/// <summary>
/// Before the flight: one bunny or two? The small choices, which nobody needs to make, come up when they are asked for:
/// where a single child plays, how the words are asked, and whether to practise, or to begin, anew.
/// </summary>
[Scene("GameRevoVerMenu")]
[NeedsClassicChild]
public sealed class GameRevoVerMenu : Storyboard
{
    static readonly Vector2 placeOfTray = Screen.Spot(960, 1060);

    readonly SoundSource voice = new();
    readonly SoundSource music = new();
    readonly List<BunnyButton> buttons = [];
    bool practisesAgain;
    bool beginsAgain;
    FUEHand hand = null!;
    StageObject tray = null!;
    Button more = null!;

    protected override IEnumerable<Asset> Needs =>
        [
            Heavens.Sheet,
            MenuScenery.Sheet,
            MenuScenery.Sounds,
            Widget.Kit,
            FUEHand.Template,
            .. PopPuppets.Bunnies,
            .. Vodo.Needs,
        ];

    void StartGame()
    {
        // Only now: a finger that tries out everything has lost nothing.
        if (practisesAgain)
            RevoVerStatus.IsPractised = false;
        if (beginsAgain)
            RevoVerStatus.StagesDone = 0;
        DataSystem.SetCurrentGameData(HeroPop.SceneName);
        DataSystem.GetCurrentGameData()!.GetGradeDataForCurrentGradeIndex().Started = 1;
        DataSystem.SaveCurrentGameData();
        LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade(HeroPop.SceneName, LoadSceneWithCanvasFading.BLUE);
    }

    protected override void Cast()
    {
        UI_CONTROLL_SIDE = UI_CONTROLL_LEFT_SIDE;
        CURRICULUM_TYPE = Constants.CURRENT_LEVEL == 1 ? WORD_TO_PIC : RANDOM;
        Put("Volumes", new ChildsVolumes());
        Object.Add(voice);
        Object.Add(music);
        Put("Space", new SpriteRenderer(Heavens.Backdrops[0]), Heavens.Corner);
        Put("Vodo", new Vodo(), Screen.Spot(960, 640)).Sized(0.9f);
        foreach (var players in (int[])[ONE_PLAYER, TWO_PLAYER])
            buttons.Add(
                Put($"Icon_{players}", new BunnyButton(players, StartGame), Screen.Spot(players == 1 ? 520 : 1400, 500))
            );
        PutChoices();
        hand = FUEHand.Create();
        hand.Speaks = false;
        var canvas = Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder });
        more = canvas.PutRoundButton(Sign.Plus, Canvas.Spot(1800, 1080), Colour.Plum, CueRole.Toy, radius: 62);
        more.Clicked.Add(BringChoices);
        var back = canvas.PutRoundButton(Sign.Back, Canvas.Spot(104, 108), Colour.Marigold, radius: 62);
        back.TakesEscape = true;
        back.Clicked.Add(() => LoadingScreen.LoadScene(GameRevoVer.MapRoom));
    }

    protected override Story Play()
    {
        music.Play(MenuScenery.Sounds["Music"]);
        yield return Wait.Seconds(0.8f);
        voice.Play(MenuScenery.Sounds["WhoPlays"]);
        var hints = 0;
        // Somebody who only watches does so alone.
        yield return Wait.For(
            new Waiting(() => voice.IsPlaying).For(
                () => buttons.Exists(button => button.IsChosen),
                Patience.Untouched,
                buttons[0].Choose,
                Invite
            )
        );

        void Invite(bool speaks)
        {
            if (speaks)
                voice.Play(MenuScenery.Sounds[hints % 2 == 0 ? "TapABunny" : "WhoPlays"]);
            hand.Tap(buttons[hints++ % 2]);
        }
    }

    void BringChoices()
    {
        more.Object.IsOn = false;
        tray.MoveTo(placeOfTray, 0.5f).Eased(Ease.OutBack);
        voice.Play(MenuScenery.Sounds["Choices"]);
    }

    void PutChoices()
    {
        var below = placeOfTray - new Vector2(0, 3);
        tray = Put("Tray", new SpriteRenderer(MenuScenery.Tray) { Order = 10 }, below).Object;
        var x = -6.5f;
        foreach (var (side, sign) in MenuScenery.Sides.Index())
            Add(sign, $"Side{side + 1}", () => UI_CONTROLL_SIDE == side + 1, () => UI_CONTROLL_SIDE = side + 1);
        x += 0.7f;
        foreach (var (way, sign) in MenuScenery.Ways.Index())
            Add(sign, $"Way{way}", () => CURRICULUM_TYPE == way, () => CURRICULUM_TYPE = way);
        x += 0.7f;
        Add(MenuScenery.PractiseAgain, "PractiseAgain", () => practisesAgain, () => practisesAgain = !practisesAgain);
        Add(MenuScenery.BeginAgain, "BeginAgain", () => beginsAgain, () => beginsAgain = !beginsAgain);

        void Add(Sprite sign, string line, Func<bool> isChosen, Action choose)
        {
            var choice = tray.Put("Choice", new MenuChoice(sign, isChosen, Choose), new(x, 0));
            choice.Object.Add(new SortingGroup { Order = 11 });
            x += 1.45f;

            void Choose()
            {
                choose();
                if (isChosen())
                    voice.Play(MenuScenery.Sounds[line]);
                else
                    voice.Stop();
            }
        }
    }
}
