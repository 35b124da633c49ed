namespace VEM.Character;

public sealed class CharaRootView : HostView;
