using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The home screen.</summary>
sealed class HomeEndpoints : IEndpoints
{
    static readonly IHomePart[] parts =
    [
        .. typeof(IHomePart)
            .Assembly.GetTypes()
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IHomePart)))
            .Select(type => (IHomePart)Activator.CreateInstance(type)!),
    ];

    public void Add(EndpointTable table)
    {
        table.On(ApiName.HomeData, Show);
        table.On<HomeUnlockVoiceRequestEntity, HomeUnlockVoiceRepository>(ApiName.HomeUnlockVoice, Hear);
    }

    static HomeDataRepository Show(Call call)
    {
        var answer = new HomeDataRepository();
        foreach (IHomePart part in parts)
            part.Fill(call, answer.result);
        return answer;
    }

    static HomeUnlockVoiceRepository Hear(Call call, HomeUnlockVoiceRequestEntity request)
    {
        if (!HomeCharacters.Knows(call, request.voice_id))
            throw new Refusal("そのボイスは記録できません。", Refusal.NoticeOnly);
        call.Player.Get<HeardVoices>().Ids.Add(request.voice_id);
        return new HomeUnlockVoiceRepository();
    }
}
