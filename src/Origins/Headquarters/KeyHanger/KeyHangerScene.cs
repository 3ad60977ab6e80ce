using Corvanta.HQ;
using Corvanta.Origin.LostCompass.StoryComics;
using Corvanta.ProgressionSystem.Schema;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>
/// A full bit joins the key. The little door opens for a moment, Pellix says what the child has won, and the way leads
/// there. The level and its rewards are kept already.
/// </summary>
[Scene("LostCompass")]
[NeedsTraveller(level: 1)]
public sealed class KeyHangerScene : Storyboard
{
    static readonly SoundTable sounds = KeyHangerDoor.Sounds;

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly Key key = new(KeyBitLevelInfo.Usual);
    readonly KeyHangerDoor door = new();
    readonly KeyHangerPellix pellix = new();
    readonly KeyHangerBushes bushes = new();
    KeyAnimator keyAnimator = null!;
    WholeKeyFilm film = null!;

    protected override IEnumerable<Asset> Needs =>
        [
            KeyHangerScenery.Sheet,
            .. Key.Needs,
            .. KeyHangerPellix.Needs,
            .. KeyHangerBushes.Needs,
            .. WholeKeyFilm.Needs,
            .. CloudTransitionHandlerInUICanvas.Needs,
            sounds,
        ];

    static ZoreCollection? Collection => Find.First<ZoreCollection>();

    protected override void Cast()
    {
        Put("Garden", new SpriteRenderer(KeyHangerScenery.Garden), Screen.Spot(0, 0));
        Put("Door", door, KeyHangerScenery.Door);
        Put("Ribbon", new SpriteRenderer(KeyHangerScenery.Ribbon), KeyHangerScenery.Key + KeyHangerScenery.RibbonAbove);
        Put("Key", key, KeyHangerScenery.Key);
        keyAnimator = key.Object.Add(new KeyAnimator(key));
        keyAnimator.OnKeyBitComplete.Add(() => effects.Play(sounds["KeyBuilds"]));
        film = Put("Film", new WholeKeyFilm(key, door));
        Put("Pellix", pellix);
        Put("Bushes", bushes);
        Object.Add(effects);
        Object.Add(new ChildsVolumes());
    }

    protected override Story Play()
    {
        var level = Progression.CurrentLevel;
        key.Show(level - 1);
        Collection?.KeyHangerSceneLoaded();
        yield return Wait.Seconds(1);
        // The very first bit is too short to move the door, and the last one opens it for good.
        if (level > 1 && !key.Info.IsKeyCompleteForLevel(level))
            door.Open();
        yield return Wait.For(keyAnimator.CreateKeyCoroutine(level, onBegin: () => Collection?.HandOver()));
        // Where there was no bit to build.
        Collection?.HandOver();
        if (key.Info.IsKeyCompleteForLevel(level))
            yield return Wait.For(film.Show());
        else if (level > 1)
        {
            yield return door.Close();
            yield return Wait.For(pellix.ShowKeyHangerPellix(RewardReference.Reward));
        }
        Object.Add(Cue.End());
        if (level == 1)
            LoadNextSceneWithCanvasFade("FirstKeyBitComic", BLUE);
        else if (Progression.HasFinishedAllLevels)
            ProfileSceneSelector.LaunchProfileScene();
        else
            yield return Wait.For(TransitToReward(RewardReference.Reward));
    }

    Story TransitToReward(Reward? reward)
    {
        switch (reward?.Name)
        {
            case nameof(Reward.Story):
                Camera.Main.ZoomTo(2.5f, 1);
                StoryComicDirectory.LoadScene(reward.Level);
                break;
            case nameof(Reward.Pet):
                yield return bushes.Close(1);
                bushes.OpenOnNextScene();
                Intermission.GoOnTo(CatchThePetSceneLoader.SceneName);
                break;
            case nameof(Reward.Location):
                ProfileSceneSelector.LaunchProfileScene();
                break;
            default:
                var clouds = Put("Clouds", new CloudTransitionHandlerInUICanvas());
                yield return clouds.Close(CloudTransitionHandlerInUICanvas.Seconds);
                clouds.OpenOnNextScene();
                PreviousWorldSceneLoader.BackToPreviousWorld();
                break;
        }
    }
}
