namespace Corvanta.Accounts;

/// <summary>One wagon: a child with its name, or the offer to add one. A grown-up's two buttons hang below it.</summary>
public sealed class ChildProfileView : Component
{
    public const float Length = 304;

    static readonly Vector2 seat = new(0, 166);
    static readonly Vector2 head = new(0, 330);

    readonly ProfileSelectionUI selection;
    readonly int _index;
    readonly Button _profileBtn;
    readonly Rider _avatar;
    readonly TextRenderer _nameLabel;
    readonly StageObject _addProfileBtn;
    readonly StageObject tools;
    readonly StageObject glow;

    ChildProfileView(StageObject wagon, ProfileSelectionUI selection, int index)
    {
        (this.selection, _index) = (selection, index);
        tools = new StageObject("Tools", wagon);
        PutTool("Edit", Sign.Pencil, -72, OnEditBtnTapped);
        PutTool("Delete", TrainParts.Bin, 72, OnDeleteBtnTapped);

        _profileBtn = wagon.Put("Child", new Panel(Length, 500) { Pivot = new(.5f, 0) }, new Button());
        _profileBtn.FocusMark = _profileBtn.PutPicture("Focus", TrainParts.Glow, at: head).Object;
        glow = _profileBtn.PutPicture("Glow", TrainParts.Glow, at: head).Object;
        glow.Add(Cue.Hint());
        glow.IsOn = false;
        _avatar = _profileBtn.Object.Put("Rider", new Rider(phase: 1.3f * index), seat);
        _profileBtn.PutPicture("Wagon", TrainParts.Wagons[index % TrainParts.Wagons.Count]);
        _nameLabel = PutPlate(_profileBtn, "");
        _profileBtn.Object.Add(Cue.Tap());
        // A small finger may never let go, or slide off.
        _profileBtn.Pressed.Add(OnProfileBtnTapped);

        _addProfileBtn = wagon.PutPicture("Flat wagon", TrainParts.FlatWagon).Object;
        PutPlate(_addProfileBtn, ProfileSelectionUI.Words["ChildProfileView._addProfileLabel"].Text);
        var _plusBtn = _addProfileBtn.PutRoundButton(Sign.Plus, new(0, 280), Colour.Leaf, radius: 88);
        _plusBtn.Object.Name = "Add";
        _plusBtn.Clicked.Add(OnCreateProfileTapped);
        Wheel.Put(wagon, -76);
        Wheel.Put(wagon, 76);
    }

    public bool HasChild => _profileBtn.Object.IsOn;

    /// <summary>The child in it has been sent to bed for today.</summary>
    public bool IsAsleep => HasChild && (_avatar.IsAsleep = Countdown.IsInBed(Household.Children[_index]));

    static IProfileSelectionViewManager Manager => ModuleRegistry.Instance.GetModule<IProfileSelectionViewManager>();

    public static ChildProfileView Put(IPlaced train, ProfileSelectionUI selection, int index)
    {
        var wagon = new StageObject($"Profile{index + 1}", train.Object);
        return wagon.Add(new ChildProfileView(wagon, selection, index));
    }

    /// <summary>With neither a child nor the offer, it is not part of the train.</summary>
    public void SetProfileState(bool enable, bool addProfileBtn)
    {
        (Object.IsOn, _addProfileBtn.IsOn) = (enable || addProfileBtn, addProfileBtn);
        _profileBtn.Object.IsOn = tools.IsOn = enable;
        if (!enable)
            return;
        _nameLabel.Text = Household.Children[_index].name;
        _nameLabel.Wraps = _nameLabel.Text.AsSpan().ContainsAny(' ', '-');
        _avatar.Show(_index);
    }

    public void SetHighlight(bool on)
    {
        glow.IsOn = on;
        if (!on)
            return;
        glow.LocalScale = new Vector3(.5f, .5f, 1);
        glow.ScaleTo(1, .3f).Eased(Ease.OutBack);
        _avatar.Laugh(.9f);
    }

    /// <summary>The chosen child jumps, and its wagon with it.</summary>
    public void Rejoice()
    {
        SetHighlight(true);
        _avatar.Laugh(60);
        _avatar.JumpTo(seat, 46, 1.2f, hops: 3, local: true).Eased(Ease.Linear);
        Object.JumpUp(44, .4f, local: true).Eased(Ease.Linear);
        glow.TurnBy(-360, 9).Eased(Ease.Linear).Forever();
        var at = Object.ToWorld(new Vector3(head, 0));
        Particles.Burst(ParticleKind.Confetti, Screen.Spot(at.X, Screen.Height - at.Y));
    }

    /// <summary>Before the train leaves.</summary>
    public void PullToolsUp() => tools.ScaleYTo(0, .2f).Eased(Ease.InBack).Then(() => tools.IsOn = false);

    static TextRenderer PutPlate(IPlaced wagon, string words) =>
        wagon
            .PutPicture("Plate", TrainParts.NamePlate, at: new(0, 122))
            .Put(
                "Name",
                new Panel(208, 70),
                new TextRenderer(words, 54)
                {
                    Colour = Colour.Ink,
                    AutoSize = (18, 54),
                    Wraps = false,
                    HasEllipsis = true,
                    HasTags = false,
                    LineSpacing = .8f,
                }
            );

    void PutTool(string name, Sprite sign, float x, Action use)
    {
        tools.PutPicture("Thread", TrainParts.Tie, at: new(x, 20));
        var button = tools.PutRoundButton(sign, new(x, -104), Colour.Plum, radius: 44);
        button.Object.Name = name;
        button.Clicked.Add(use);
    }

    void OnProfileBtnTapped() => selection.PlayWelcomeAudio(_index);

    void OnEditBtnTapped()
    {
        Manager.OnEditBtnTapped(_index);
        ProfileSelectionUI.AskForGrownUp(GrownUpState.EditProfile);
    }

    void OnDeleteBtnTapped()
    {
        Manager.OnDeleteChildProfile(_index);
        ProfileSelectionUI.AskForGrownUp(GrownUpState.DeleteProfile);
    }

    // Under another name, a child would have its play time once more.
    static void OnCreateProfileTapped() => ProfileSelectionUI.AskForGrownUp(GrownUpState.CreateProfile);
}
