namespace VEM.Network.Domain;

public class SerialcodeRequest : IRequest<SerialcodeRepository>
{
    /// <summary>As the player has typed it.</summary>
    public string serial_code = "";
}

public class SerialcodeRepository : IResult
{
    public SerialcodeEntity result = new();
}

public class SerialcodeEntity
{
    public int is_success;

    /// <summary>Shown after success and after failure.</summary>
    public string popup_text = "";
    public RewardItemEntity[] reward_list = [];
}
