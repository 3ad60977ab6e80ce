namespace Corvanta.Bundles;

/// <summary>The newer half's content labels. The catalogue knows them by these names.</summary>
public enum LABEL
{
    StageA,
    StageB,
    StageC,
    StageD,
    StageE,
    StageF,
    StageG,
    PlatformVadavizezas,
    PlatformVadavizezasOE,
    Bucket1,
    Bucket2,
    Bucket3,
    CurriculumJson,
    CurriculumAUS,
    CurriculumUS,
    CurriculumUK,
    CurriculumImages,
    CurriculumSounds,
}
