namespace VEM.SceneManagement;

/// <summary>Marks what a screen, a popup or a part of them knows.</summary>
public interface IModel;

/// <summary>Marks what a screen, a popup or a part of them shows.</summary>
public interface IView;
