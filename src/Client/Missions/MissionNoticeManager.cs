namespace VEM.Missions;

public sealed class MissionNoticeManager : SingletonComponent<MissionNoticeManager>
{
    public bool Initialize() => true;

    public void InjectData(MissionProgressDataEntity[]? entries) { }

    public void Show() { }
}
