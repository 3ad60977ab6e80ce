using System.Text.RegularExpressions;
using Corvanta.Onboarding.AppFlow.Controller;

namespace Corvanta.Accounts.Tests;

/// <summary>What a parent who is logged in does on the selection, by real input.</summary>
static class AtTheTrain
{
    public const string Selection = ChildProfileSelectionStateController.SceneName;

    public static List<ChildProfileData> Children => Visit.Family.UserData.AllChildProfiles;

    public static IProfileManager Profiles => ModuleRegistry.Instance.GetModule<IProfileManager>();

    /// <summary>The names that a child can see on the train.</summary>
    public static string[] Riders =>
        [
            .. Find.Objects()
                .Where(each => each.Name == "Child")
                .Select(wagon => wagon.GetInChildren<TextRenderer>()!.Text),
        ];

    /// <summary>Of the sum on the grown-up check.</summary>
    public static int RightAnswer =>
        Find.All<TextRenderer>()
            .Select(text => Regex.Match(text.Text, @"^(\d+) × (\d+)"))
            .Where(sum => sum.Success)
            .Select(sum => int.Parse(sum.Groups[1].Value) * int.Parse(sum.Groups[2].Value))
            .Single();

    /// <summary>With children who have all played before.</summary>
    public static Visit Of(params string[] names) => new(game => SignUp(game.Start(), names, areNew: false));

    public static void SignUp(GameRehearsal game, string[] names, bool areNew)
    {
        game.Show.Finish(Profiles.RegisterParent("Hanna", Visit.Address, 30, "us", names[0], 4, 1));
        foreach (var (index, name) in names.Index().Skip(1))
            game.Show.Finish(Profiles.CreateChild(name, 4 + index % 4, 45, 1 + index * 3 % 16));
        foreach (var child in areNew ? [] : Children)
        {
            Constants.USER_CHILD_PROFILE_ID = child.profID;
            game.Show.Finish(ProfileHandlingBackendMethods.UpdateLaunchKidsOnlyScreenVariableForChildProfile("0"));
        }
    }

    /// <summary>It has played for as long as it may, and has had its evening.</summary>
    public static void PutToBed(ChildProfileData child)
    {
        Settings.SetNumber($"TimeLeft{child.profID}", child.timeOut * 60);
        Settings.SetInt($"TimeOut{child.profID}", 1);
    }

    /// <param name="part">"Child", or "Tools/Edit" or "Tools/Delete".</param>
    public static StageObject Wagon(int index, string part) => Find.Named($"Profile{index + 1}/{part}")!;

    extension(Visit visit)
    {
        public List<ChildProfileData> OnServer =>
            ((GetChildProfilesResponse)visit.Show.Finish(ProfileSystem.GetChildProfiles())).numberofProfiles;

        public void Tap(StageObject thing)
        {
            visit.Hand.Tap(thing);
            visit.Show.Play(.7f);
        }

        public void Answer(int number)
        {
            foreach (var digit in $"{number}")
                visit.Hand.Tap(Visit.Named($"{digit}"));
            visit.Hand.Tap(Visit.Named("check"));
        }

        public void HoldKey(float seconds)
        {
            visit.Hand.Press(Visit.Named("Key"));
            visit.Show.Play(seconds);
            visit.Hand.Release();
            visit.Show.Play(2.2f);
        }

        public void PassCheck()
        {
            visit.Answer(RightAnswer);
            visit.HoldKey(4.1f);
        }

        public void PassCheckByKeys()
        {
            visit.Hand.Type($"{RightAnswer}");
            visit.Strike(Key.Enter);
            Input.Feed(new KeyDown(Key.Space, KeyModifiers.None));
            visit.Show.Play(4.1f);
            Input.Feed(new KeyUp(Key.Space, KeyModifiers.None));
            visit.Show.Play(2.2f);
        }

        public void GoBackstage(string page)
        {
            visit.Click("Grown-ups");
            visit.PassCheck();
            visit.Click(page);
        }

        public void FillNewChild(string name)
        {
            visit.Click("Add");
            visit.PassCheck();
            visit.Fill("Child's name", name);
            visit.Click("Age");
            visit.Hand.Tap(Find.All<TextRenderer>().Last(text => text.Text == "3 years"));
            visit.Click("Picture");
            visit.Click("Owl");
        }
    }
}
