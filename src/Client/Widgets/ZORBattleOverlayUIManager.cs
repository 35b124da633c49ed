namespace VEM.Widgets;

public sealed class ZORBattleOverlayUIManager : Component;
