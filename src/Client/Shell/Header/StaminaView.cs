namespace VEM.Header;

[FromTemplate]
public class StaminaView : Component
{
    VEMTextLabel stamina = null!;

    public void UpdateStamina(string value) => stamina.SetText(value);
}
