using Corvanta.ServerSystem;
using Zadarid.GameData.EyeRobot;
using static Corvanta.Core.ClassicPosts;
using IGameDataService = Corvanta.Services.GameData.IGameDataService;

namespace Corvanta.Accounts;

// The children's page: each has an eye break of its own, so the grown-up says whose is meant.
public sealed partial class GrownUpScreen
{
    const float ChangeColumn = 260;
    const float PortraitRow = 265;

    readonly Panel pageOfChildren;

    Panel? family;
    Toggle eyeRobotSwitch = null!;
    TextRenderer eyeRobotText = null!;
    TextRenderer whose = null!;
    Image rosette = null!;
    int meant;

    static IGameDataService Records => ModuleRegistry.Instance.GetModule<IGameDataService>();

    static IProfileSelectionViewManager Manager => ModuleRegistry.Instance.GetModule<IProfileSelectionViewManager>();

    public void GetEyeRobotStatus()
    {
        eyeRobotSwitch.SetQuietly(Records.GetGameData<EyeRobotData>().Status);
        eyeRobotText.Text = words[eyeRobotSwitch.IsOn ? "onEyeRobot, text" : "offEyeRobot, text"].Text;
    }

    public void UpdateEyeRobotStatus()
    {
        var record = Records.GetGameData<EyeRobotData>();
        record.Status = !record.Status;
        Records.Save(record);
        GetEyeRobotStatus();
    }

    /// <summary>As the family is now.</summary>
    public void LayOutChildren()
    {
        family?.Object.Destroy();
        family = pageOfChildren.Object.Put("Family", Panel.Whole());
        whose = family.PutText(words["no children"].Text, new(IndexCard.Width, 130), new(0, 46), letters: 44);
        if (Household.Children.Count == 0)
        {
            family.PutTextButton(words["add a child"].Text, new(0, -80)).Clicked.Add(AddChild);
            return;
        }
        LayOutSettings(family);
        rosette = family.PutPicture("Rosette", BackstageScenery.Rosette);
        var portraits = PutPortraits(family);
        var current = Math.Max(0, Household.Children.IndexOf(Household.Service.CurrentChild!));
        Mean(current, portraits[current]);
    }

    // With a plus behind the last one, as on the train.
    Button[] PutPortraits(Panel page)
    {
        var children = Household.Children;
        var hasRoom = children.Count < ProfileSelectionUI.NoOfProfilesAvailable;
        var places = children.Count + (hasRoom ? 1 : 0);
        var gap = Math.Min(280, IndexCard.Width / places);
        var size = new Vector3(new Vector2(Math.Min(1, gap / 270)), 1);
        rosette.Object.LocalScale = size;
        if (hasRoom)
        {
            var plus = page.PutRoundButton(Sign.Plus, Place(children.Count), Colour.Leaf);
            plus.Object.Name = words["add a child"].Text;
            plus.Clicked.Add(AddChild);
        }
        return [.. children.Select((_, index) => PutPortrait(index))];

        Vector2 Place(int index) => new((index - (places - 1) / 2f) * gap, PortraitRow);

        Button PutPortrait(int index)
        {
            var photo = Household.Avatars.GetPhotoForChildIndex(index);
            if (photo != null)
                page.Object.Hold(photo);
            var picture = photo?.Window ?? Household.Avatars.GetSpriteForChildIndex(index);
            var name = children[index].name;
            var portrait = page.PutPictureButton(name, picture, new(348), Place(index), CueRole.Exit, 174);
            portrait.Object.LocalScale = size * new Vector3(.64f, .64f, 1);
            portrait.Clicked.Add(() => Mean(index, portrait));
            return portrait;
        }
    }

    void LayOutSettings(Panel page)
    {
        if (Letter.IsReadHere)
            page.PutTextButton(words["learning plan"].Text, new(-ChangeColumn, -80), Colour.Teal, width: 470)
                .Clicked.Add(() => ReadLearningPlan().Forget(this));
        page.PutTextButton(words["change child"].Text, new(ChangeColumn, -80), Colour.Teal, width: 470)
            .Clicked.Add(ChangeChild);
        eyeRobotSwitch = page.PutSwitch(words["onEyeRobot, offEyeRobot"].Text, new(0, -225), IndexCard.Width);
        eyeRobotSwitch.Changed += _ => UpdateEyeRobotStatus();
        eyeRobotText = page.PutLabel("", new(4, -310), 38, Align.Left, IndexCard.Width);
        eyeRobotText.Face = Typeface.Regular;
    }

    /// <summary>As things stand now: the first of its own comes only at the end of the first day.</summary>
    Task ReadLearningPlan() =>
        Await(PostInSession(ServerAPI.GeneratePdf, ("childId", Household.Children[meant].profID)), ReadLetters);

    static void AddChild() => Manager.OnCreateProfileViewInstantiate();

    // On the child's own form. Whoever is here has passed the check.
    void ChangeChild()
    {
        Manager.OnEditBtnTapped(meant);
        Manager.OnGrownUpShownWithState(GrownUpState.EditProfile);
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
            Countdown.MinutesToday(child),
            child.timeOut
        );
        GetEyeRobotStatus();
    }
}
