namespace VEM.Title;

/// <summary>What the player sees on the title.</summary>
public sealed class TitleView : Component, IView;
