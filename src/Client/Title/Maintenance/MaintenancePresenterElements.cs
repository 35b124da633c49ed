namespace VEM.Title;

public interface IMaintenancePresenterElements : IPresenterElementsModel
{
    string Title { get; }
    string Message { get; }
}

/// <summary>The title and the message that the server has sent about its maintenance.</summary>
public sealed record MaintenancePresenterElements(string Title, string Message) : IMaintenancePresenterElements;
