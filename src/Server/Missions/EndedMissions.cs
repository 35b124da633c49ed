using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>At the first visit to the home screen after missions have ended, sends their unclaimed rewards to the present box.</summary>
sealed class EndedMissions : IHomePart
{
    public void Fill(Call call, HomeDataResultEntity home)
    {
        foreach (MissionList list in call.MissionLists())
            call.WindUp(list);
    }
}
