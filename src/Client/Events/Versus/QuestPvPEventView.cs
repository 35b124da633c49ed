namespace VEM.Events;

public sealed class QuestPvPEventView : SubViewBase;
