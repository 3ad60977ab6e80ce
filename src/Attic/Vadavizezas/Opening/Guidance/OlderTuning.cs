namespace Corvanta.Dovodizudud.OpeningExperience.MissionArea;

/// <summary>What only the older guidance of a new child's first trip asks of its tuning and its cast.</summary>
public static class OlderTuning
{
    extension(OEMAVariableSettings)
    {
        // The hint to drag the hills.
        public static float MissionAreaIntroScaffTimer1 => 8;
        public static float MissionAreaIntroScaffTimer2 => 8;
        public static float MissionAreaIntroScaffAutoProgressionDelay => 12;
        public static float MissionAreaFindFirstBotTimer => 36;

        // The hint to tap the first bot.
        public static float RurizuCloneTapTimer1 => 8;
        public static float RurizuCloneTapTimer2 => 8;
        public static float RurizuCloneTapAutoDelay => 12;

        /// <summary>After it, nobody waits any longer for the child.</summary>
        public static float ScrollToBotAutoCompletionTimer => 16;

        /// <summary>For so long a bot that looks out of its hiding place stays out.</summary>
        public static float botPeepOutTime => 1.2f;
    }

    extension(OEMissionAreaBindings bindings)
    {
        public StageObject RurizuClone => bindings.RurizuCloneInteractable.Object;
        public OEInteractableObject PouchBlue => bindings.Pouches.Of("blue");
        public OEInteractableObject PouchPink => bindings.Pouches.Of("pink");
        public OEInteractableObject PouchRed => bindings.Pouches.Of("red");
        public OEInteractableObject PouchYellow => bindings.Pouches.Of("yellow");
    }
}
