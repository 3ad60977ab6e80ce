using Corvanta.ServerSystem;
using Zadarid.GameData.EyeRobot;
using static Corvanta.Core.ClassicPosts;
using IGameDataService = Corvanta.Services.GameData.IGameDataService;

namespace Corvanta.Accounts;

// The children's page: each has an eye break of its own, so the grown-up says whose is meant.
public sealed partial class GrownUpScreen
{
    const float ChangeColumn = 260;

    Toggle eyeRobotSwitch = null!;
    TextRenderer whose = null!;
    Image rosette = null!;
    int meant;

    static IGameDataService Records => ModuleRegistry.Instance.GetModule<IGameDataService>();

    public void GetEyeRobotStatus() => eyeRobotSwitch.SetQuietly(Records.GetGameData<EyeRobotData>().Status);

    public void UpdateEyeRobotStatus()
    {
        var record = Records.GetGameData<EyeRobotData>();
        record.Status = !record.Status;
        Records.Save(record);
        GetEyeRobotStatus();
    }

    void LayOutChildren(Panel page)
    {
        var children = Household.Children;
        whose = page.PutText(words["no children"].Text, new(IndexCard.Width, 130), new(0, 46), letters: 44);
        if (children.Count == 0)
            return;
        rosette = page.PutPicture("Rosette", BackstageScenery.Rosette);
        var gap = Math.Min(280, IndexCard.Width / children.Count);
        var size = new Vector3(new Vector2(Math.Min(1, gap / 270)), 1);
        rosette.Object.LocalScale = size;
        Button[] portraits = [.. children.Select((_, index) => PutPortrait(index))];
        eyeRobotSwitch = page.PutSwitch(words["onEyeRobot, offEyeRobot"].Text, new(0, -225), IndexCard.Width);
        eyeRobotSwitch.Changed += _ => UpdateEyeRobotStatus();
        page.PutLabel(words["eye breaks, text"].Text, new(4, -310), 38, Align.Left, IndexCard.Width).Face =
            Typeface.Regular;
        page.PutTextButton(words["change child"].Text, new(ChangeColumn, -80), Colour.Teal, width: 470)
            .Clicked.Add(ChangeChild);
        if (Letter.IsReadHere)
            page.PutTextButton(words["learning plan"].Text, new(-ChangeColumn, -80), Colour.Teal, width: 470)
                .Clicked.Add(() => ReadLearningPlan().Forget(this));
        var current = Math.Max(0, children.IndexOf(Household.Service.CurrentChild!));
        Mean(current, portraits[current]);

        Button PutPortrait(int index)
        {
            var at = new Vector2((index - (children.Count - 1) / 2f) * gap, 265);
            var photo = Household.Avatars.GetPhotoForChildIndex(index);
            if (photo != null)
                page.Object.Hold(photo);
            var picture = photo?.Window ?? Household.Avatars.GetSpriteForChildIndex(index);
            var portrait = page.PutPictureButton(children[index].name, picture, new(348), at, CueRole.Exit, 174);
            portrait.Object.LocalScale = size * new Vector3(.64f, .64f, 1);
            portrait.Clicked.Add(() => Mean(index, portrait));
            return portrait;
        }
    }

    /// <summary>As things stand now: the first of its own comes only at the end of the first day.</summary>
    Task ReadLearningPlan() =>
        Await(PostInSession(ServerAPI.GeneratePdf, ("childId", Household.Children[meant].profID)), ReadLetters);

    // Picture, name and daily time are on the child's own form.
    void ChangeChild()
    {
        var manager = ModuleRegistry.Instance.GetModule<IProfileSelectionViewManager>();
        OnBackBtnClicked();
        manager.OnEditBtnTapped(meant);
        manager.OnGrownUpShownWithState(GrownUpState.EditProfile);
        EventMessagingBus.SendMessage(new GrownUpPopupSubmitEvent(), SimpleMessage.Instance);
    }

    void Mean(int index, Button portrait)
    {
        meant = index;
        var child = Household.Children[index];
        Household.Service.OnSelectChildProfile(index);
        rosette.Object.LocalPosition = portrait.Object.LocalPosition;
        rosette.TurnBy(45, .4f).Eased(Ease.OutBack);
        whose.Text = string.Format(
            words["about a child"].Text,
            child.name,
            child.age,
            child.timeOut,
            Countdown.MinutesToday(child)
        );
        GetEyeRobotStatus();
    }
}
