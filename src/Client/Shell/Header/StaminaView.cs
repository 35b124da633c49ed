namespace VEM.Header;

/// <summary>The stamina in the header.</summary>
[FromTemplate]
public class StaminaView : Component
{
    VEMTextLabel stamina = null!;

    public void UpdateStamina(string value) => stamina.SetText(value);
}
