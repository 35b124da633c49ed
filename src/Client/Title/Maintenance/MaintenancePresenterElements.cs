namespace VEM.Title;

public interface IMaintenancePresenterElements : IPresenterElementsModel
{
    string Title { get; }
    string Message { get; }
}

/// <summary>What the server says about its maintenance.</summary>
public sealed record MaintenancePresenterElements(string Title, string Message) : IMaintenancePresenterElements;
