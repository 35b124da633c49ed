using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Sends what the missions have left unreceived, at the first visit at home after their end.</summary>
sealed class EndedMissions : IHomePart
{
    public void Fill(Call call, HomeDataResultEntity home)
    {
        foreach (MissionList list in call.MissionLists())
            call.WindUp(list);
    }
}
