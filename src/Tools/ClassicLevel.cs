using Corvanta.OriginDataSystem;
using Corvanta.Zadarid;

namespace Corvanta.Tools;

/// <summary>Opens a classic game at a level of its own, for testers.</summary>
static class ClassicLevel
{
    public static SceneLoad Open(string game, int level)
    {
        var record = DataSystemUtility.LoadGameData(game);
        while (record.GradeList.Count < level)
            record.GradeList.Add(new());
        record.CurrentGrade = level;
        DataSystemUtility.SaveGameData(game, record);
        return Scenes.Load(game);
    }
}
